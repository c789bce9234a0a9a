import { Auth } from '@/core/auth';
import { Billing } from '@/core/billing';
import { ErrorHandler } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { showAlert } from '@/platform/alert';

/** Adds funds to the balance; whoever has a deposit under way is asked first. */
export async function openDeposit() {
  if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
  const pending = await Billing.checkDoubleTransaction().catch(() => undefined);
  if (!pending?.exists) return navigate('AmountScreen');
  showAlert(
    'Defence from double charge',
    'Be aware, you already have a pending transaction that might take a few minutes. Do you want to proceed with one more transaction?',
    [
      { text: 'Proceed anyway', onPress: () => navigate('AmountScreen', { force: true }) },
      // What leaves the alert without an answer must not pay.
      { text: 'Wait a minute', style: 'cancel' },
    ],
  );
}
