import { Auth } from '@/core/auth';
import { Billing } from '@/core/billing';
import { ErrorHandler, handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { refusedBecause, tellRefusal } from '../refusedBecause';

/** Opens the refund request if the server allows one now, or tells why not. */
export async function openRefund() {
  if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
  try {
    await Billing.checkButtonRefund();
    navigate('RequestRefundScreen');
  } catch (failure) {
    const reason = refusedBecause(failure);
    if (reason) tellRefusal(translate('PAYMENT_BAR.REFUND_REQUEST'), reason);
    else handleError(failure);
  }
}
