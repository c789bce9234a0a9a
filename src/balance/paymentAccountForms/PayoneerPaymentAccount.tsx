import { EmailAccountForm } from './EmailAccountForm';
import type { PayoutTask } from './usePayoutForm';

export function PayoneerPaymentAccount({ task }: { task: PayoutTask }) {
  return <EmailAccountForm task={task} caption="Your Payoneer account email:" />;
}
