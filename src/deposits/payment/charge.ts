import { Billing } from '@/core/billing';
import { later } from '@/core/later';
import type { DepositRequest, DepositResult, Transaction } from '@/core/records/billing';
import { makeChange } from '@/core/saving/makeChange';

/** The server notes a deposit before it asks the bank. */
const NOTED_AFTER_MS = 2000;

const latestDeposit = async (amount: number) => {
  const transactions = await Billing.latest('transactions');
  const isIt = (row: Transaction) => row.transaction_type === 'deposit' && row.amount === amount;
  return { deposit: transactions.find(isIt) };
};

/**
 * Sends a deposit whose money is taken at once. When the answer is lost, the user's transactions
 * tell whether it has arrived, so that nobody pays a second time or waits for nothing.
 */
export async function charge(
  request: DepositRequest,
  send: () => Promise<DepositResult>,
): Promise<DepositResult> {
  const amount = Billing.toAmount(request.amount);
  const { deposit: former } = await latestDeposit(amount);
  const answer = await makeChange({
    about: 'a charge',
    send,
    read: async () => {
      await later(NOTED_AFTER_MS);
      return latestDeposit(amount);
    },
    isDone: ({ deposit }) => deposit !== undefined && deposit.id !== former?.id,
  });
  if (!('deposit' in answer)) return answer;
  const { id, state } = answer.deposit ?? {};
  return { success: state !== 'error', state, transaction_id: id };
}
