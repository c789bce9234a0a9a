import { notify } from '../notifications/notify';
import type { Account } from '../records/account';
import type { World } from '../server/world';
import { balanceOf } from './balance';
import { tellBalance } from './changes';

export const isOpen = ({ state }: { state: string }) => /^(new|pending|processing)$/i.test(state);

/** A request and the transaction that holds its money have the same number. */
function partsOf({ refunds, withdrawals, transactions }: Account, id: number) {
  const isIt = (row: { id: number }) => row.id === id;
  return {
    refund: refunds.find(isIt),
    withdrawal: withdrawals.find(isIt),
    transaction: transactions.find(isIt),
  };
}

/** Ends a request for which nothing was paid: its money comes back to the balance. */
export function closeRequest(world: World, account: Account, id: number, reason: string): void {
  const { refund, withdrawal, transaction } = partsOf(account, id);
  if (refund) Object.assign(refund, { state: 'closed', modified: new Date().toISOString() });
  if (withdrawal) withdrawal.state = 'Closed';
  if (transaction) {
    Object.assign(transaction, { state: 'error', reason });
    transaction.balance = balanceOf(account);
  }
  tellBalance(world, account);
}

/** What the staff does with the open request of a customer or a writer. */
export const requestSteps = {
  take(world: World, account: Account, id: number) {
    const { refund, withdrawal } = partsOf(account, id);
    if (refund) Object.assign(refund, { state: 'pending', modified: new Date().toISOString() });
    if (withdrawal) withdrawal.state = 'Processing';
    tellBalance(world, account);
  },

  pay(world: World, account: Account, id: number) {
    const { refund, withdrawal, transaction } = partsOf(account, id);
    if (transaction) transaction.state = 'success';
    if (refund) {
      const { request_amount } = refund;
      const modified = new Date().toISOString();
      Object.assign(refund, { state: 'done', paid_amount: request_amount, modified });
      notify(world, account, 'REFUND_DONE', { refund_amount: request_amount });
    }
    if (withdrawal) {
      withdrawal.state = 'Done';
      notify(world, account, 'WITHDRAW_REQUEST_PROCESSED', { amount: withdrawal.request_amount });
    }
    tellBalance(world, account);
  },

  refuse(world: World, account: Account, id: number) {
    const { refund } = partsOf(account, id);
    closeRequest(world, account, id, 'Declined');
    if (!refund) return notify(world, account, 'WITHDRAW_REQUEST_DECLINED');
    notify(world, account, 'REFUND_DECLINED', { request_id: id, amount: refund.request_amount });
  },
};
