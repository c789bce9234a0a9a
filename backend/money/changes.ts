import type { Transaction } from '@/core/records/billing';
import type { User } from '@/core/records/user';
import type { Account } from '../records/account';
import { balanceOf } from './balance';
import type { World } from '../server/world';

type NewTransaction = Pick<Transaction, 'amount' | 'description' | 'transaction_type'> &
  Partial<Transaction>;

/** Changes that the signed-in phones of a person hear of at once. */

/** Books money; only what succeeded moves the balance. */
export function book(world: World, account: Account, entry: NewTransaction): Transaction {
  const transaction: Transaction = {
    id: world.state.newId(),
    date: new Date().toISOString(),
    state: 'success',
    balance: balanceOf(account),
    can_get_receipt: account.user.role === 'customer',
    ...entry,
  };
  account.transactions.unshift(transaction);
  if (transaction.state === 'success') settle(world, account, transaction);
  return transaction;
}

export function settle(world: World, account: Account, transaction: Transaction): void {
  transaction.state = 'success';
  transaction.balance = balanceOf(account);
  const payload = { balance: transaction.balance };
  world.stream.send(account.user.id, { stream: 'wallet', payload });
}

export function setUserState(world: World, account: Account, state: User['state']): void {
  account.user.state = state;
  const payload = { event: 'update_user_state', state } as const;
  world.stream.send(account.user.id, { stream: 'user', payload });
}
