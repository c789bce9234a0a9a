import { Auth } from '@/core/auth';
import { Billing } from '@/core/billing';
import { ErrorHandler, handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { refusalReason, tellRefusal } from '../refusalReason';

/** Opens the refund request if the server allows one now, or shows why not. */
export async function openRefund(isStillHere: () => boolean) {
  if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
  try {
    await Billing.checkButtonRefund();
    if (isStillHere()) navigate('RequestRefundScreen');
  } catch (failure) {
    if (!isStillHere()) return;
    const reason = refusalReason(failure);
    if (reason) tellRefusal(translate('PAYMENT_BAR.REFUND_REQUEST'), reason);
    else handleError(failure);
  }
}
