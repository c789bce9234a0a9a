import { Billing } from '@/core/billing';
import { newTransaction } from '@/core/billing/newTransaction';
import type { DepositRequest, DepositResult } from '@/core/records/billing';
import { once } from '@/core/saving/once';

/**
 * Sends a deposit whose money is taken at once. When the answer is lost, the stream may have brought
 * it (`told`), or the user's transactions show a new deposit of exactly this amount.
 */
export function charge(
  request: DepositRequest,
  send: () => Promise<DepositResult>,
  told: () => DepositResult | undefined,
): Promise<DepositResult> {
  const findDeposit = newTransaction('deposit', Billing.toAmount(request.amount));
  return once({
    send,
    read: () => Billing.latest('transactions'),
    find(now, before) {
      const answer = told();
      const deposit = findDeposit(now, before);
      if (answer || !deposit) return answer;
      const { id, state } = deposit;
      return { success: state !== 'error', state, transaction_id: id };
    },
  });
}
