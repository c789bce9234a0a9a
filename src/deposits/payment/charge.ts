import { Billing } from '@/core/billing';
import type { DepositRequest, DepositResult, Transaction } from '@/core/records/billing';
import { payOnce } from '@/core/saving/payOnce';

/**
 * Sends a deposit whose money is taken at once. When the answer is lost, the stream may have brought
 * it (`told`), or the user's transactions show a new deposit of exactly this amount.
 */
export async function charge(
  request: DepositRequest,
  send: () => Promise<DepositResult>,
  told: () => DepositResult | undefined,
): Promise<DepositResult> {
  const amount = Billing.toAmount(request.amount);
  const isIt = (row: Transaction) => row.transaction_type === 'deposit' && row.amount === amount;
  const latest = async () => (await Billing.latest('transactions')).find(isIt);
  const former = await latest();
  return payOnce(send, async () => {
    const answer = told();
    if (answer) return answer;
    const deposit = await latest();
    if (!deposit || deposit.id === former?.id) return undefined;
    const { id, state } = deposit;
    return { success: state !== 'error', state, transaction_id: id };
  });
}
