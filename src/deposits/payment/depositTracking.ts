import { Billing } from '@/core/billing';
import type { DepositOutcome } from '@/core/records/billing';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';

export const sendPaymentGiven = () => sendEvent('add_payment_info', { customer_id: customerId() });

/** Deposits without the name of a gateway are not counted. */
export function sendDepositEnded({ amount, state, gateway }: Partial<DepositOutcome>) {
  if (!gateway) return;
  const value = Billing.unAmount(amount);
  sendEvent('customer_deposit', {
    value,
    deposit_amount: value,
    deposit_state: state === 'success' ? 'Success' : 'Fail',
    deposit_gateway: gateway,
    user_id: customerId(),
  });
}
