import { Billing } from '@/core/billing';
import type { DepositOutcome } from '@/core/records/billing';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { FollowedDeposit } from './followOutcome';

export const sendPaymentGiven = () => sendEvent('add_payment_info', { customer_id: customerId() });

/** How a deposit ended that the user was told was pending. */
export function sendLateEnd({ countedAs }: FollowedDeposit, outcome: DepositOutcome) {
  if (countedAs !== false) sendDepositEnded({ ...outcome, gateway: countedAs });
}

/** How a deposit ended; `gateway` where the outcome does not name it. */
export function sendDepositEnded({ amount, state, gateway }: Partial<DepositOutcome>) {
  const value = Billing.unAmount(amount);
  sendEvent('customer_deposit', {
    value,
    deposit_amount: value,
    deposit_state: state === 'success' ? 'Success' : 'Fail',
    deposit_gateway: gateway,
    user_id: customerId(),
  });
}
