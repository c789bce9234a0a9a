import { showProblem } from '@/core/failures/errorHandler';
import { log, logged } from '@/core/log';
import type { ApplePayDetails } from '@/core/records/billing';
import { applePay, type ApplePayToken } from '@/platform/payments/applePay';
import { showAlert } from '@/platform/screen/alert';

/** Opens Apple's payment sheet. Resolves with its token, or with nothing if there is none. */
export async function payWithApple(
  details: ApplePayDetails | undefined,
  amount: number,
): Promise<ApplePayToken | undefined> {
  if (!details?.merchantIdentifier) {
    return void showProblem('Apple Pay details error. Try again...');
  }
  const sheet = await applePay({ label: 'Deposit for order', amount }).catch(
    logged('Ask for Apple Pay'),
  );
  if (!sheet) return void showProblem('Apple Pay is not available');
  if (!sheet.canPay) {
    return void showAlert(
      'Apple Pay is not enabled on this device',
      'Please, set up your Apple Wallet. Go to "Settings" > "Wallet & Apple pay"',
      [{ text: 'Got It' }],
    );
  }
  try {
    return await sheet.pay();
  } catch (failure) {
    log('Open the sheet of Apple Pay', failure);
    return void showProblem('Payment error');
  }
}
