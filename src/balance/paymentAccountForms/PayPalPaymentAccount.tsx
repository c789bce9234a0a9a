import { EmailAccountForm } from './EmailAccountForm';
import type { PayoutTask } from './usePayoutForm';

export function PayPalPaymentAccount({ task }: { task: PayoutTask }) {
  return <EmailAccountForm task={task} caption="Your PayPal account email:" />;
}
