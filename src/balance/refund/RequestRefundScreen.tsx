import { BalanceFrame } from '../BalanceFrame';
import { RefundForm } from './RefundForm';

/** Asks for money of the balance to be paid back. */
export default function RequestRefundScreen() {
  return <BalanceFrame>{(balance) => <RefundForm balance={balance} />}</BalanceFrame>;
}
