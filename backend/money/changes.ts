import type { Transaction } from '@/core/records/billing';
import type { User } from '@/core/records/user';
import type { Account } from '../records/account';
import type { World } from '../server/world';
import { balanceOf, moves } from './balance';

type NewTransaction = Pick<Transaction, 'amount' | 'description' | 'transaction_type'> &
  Partial<Transaction>;

/** Adds a transaction. If it changes the balance, the user's phones are sent the new one. */
export function book(world: World, account: Account, entry: NewTransaction): Transaction {
  const transaction: Transaction = {
    id: world.state.newId(),
    date: new Date().toISOString(),
    state: 'success',
    balance: 0,
    can_get_receipt: account.user.role === 'customer',
    ...entry,
  };
  account.transactions.unshift(transaction);
  transaction.balance = balanceOf(account);
  if (moves(transaction)) tellBalance(world, account);
  return transaction;
}

export function settle(world: World, account: Account, transaction: Transaction): void {
  transaction.state = 'success';
  transaction.balance = balanceOf(account);
  tellBalance(world, account);
}

export function tellBalance(world: World, account: Account): void {
  const payload = { balance: balanceOf(account) };
  world.stream.send(account.user.id, { stream: 'wallet', payload });
}

export function setUserState(world: World, account: Account, state: User['state']): void {
  account.user.state = state;
  const payload = { event: 'update_user_state', state } as const;
  world.stream.send(account.user.id, { stream: 'user', payload });
}
