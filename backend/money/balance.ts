import type { Transaction } from '@/core/records/billing';
import type { Account } from '../records/account';

/** Whether a transaction counts for the balance: payments out do as soon as they are requested. */
export const moves = ({ state, amount }: Transaction) =>
  state === 'success' || (amount < 0 && state !== 'error');

/** Cents. */
export const balanceOf = ({ transactions }: Pick<Account, 'transactions'>): number =>
  transactions.filter(moves).reduce((sum, { amount }) => sum + amount, 0);
