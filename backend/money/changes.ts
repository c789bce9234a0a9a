import type { Transaction } from '@/core/records/billing';
import type { User } from '@/core/records/user';
import type { Account } from '../records/account';
import type { World } from '../server/world';

type NewTransaction = Pick<Transaction, 'amount' | 'description' | 'transaction_type'> &
  Partial<Transaction>;

/** Changes that the signed-in phones of a person hear of at once. */

export function setBalance(world: World, account: Account, balance: number): void {
  account.balance = balance;
  world.stream.send(account.user.id, { stream: 'wallet', payload: { balance } });
}

/** Books money; only what succeeded moves the balance. */
export function book(world: World, account: Account, entry: NewTransaction): Transaction {
  const transaction: Transaction = {
    id: world.state.newId(),
    date: new Date().toISOString(),
    state: 'success',
    balance: account.balance,
    can_get_receipt: account.user.role === 'customer',
    ...entry,
  };
  account.transactions.unshift(transaction);
  if (transaction.state === 'success') settle(world, account, transaction);
  return transaction;
}

export function settle(world: World, account: Account, transaction: Transaction): void {
  transaction.state = 'success';
  transaction.balance = account.balance + transaction.amount;
  setBalance(world, account, transaction.balance);
}

export function setUserState(world: World, account: Account, state: User['state']): void {
  account.user.state = state;
  const payload = { event: 'update_user_state', state };
  world.stream.send(account.user.id, { stream: 'user', payload });
}

/** Tells the counters as they stand. */
export function sendBadges(world: World, { user, badges }: Account): void {
  const { orders, chats, bidding_limit } = badges;
  const stream = user.role === 'customer' ? 'customer_badges' : 'writer_badges';
  world.stream.send(user.id, { stream, payload: { orders, bidding_limit } });
  world.stream.send(user.id, { stream: 'chat_badges', payload: { chats } });
}
