import { Auth } from '@/core/auth';
import { ErrorHandler } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { guardDoubleCharge } from '@/deposits/guardDoubleCharge';

/** Adds funds to the balance. */
export async function openDeposit() {
  if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
  await guardDoubleCharge((isAnother) =>
    navigate('AmountScreen', isAnother ? { force: true } : undefined),
  );
}
