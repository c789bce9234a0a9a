import type { Transaction } from '@/core/records/billing';
import type { Account } from '../records/account';

/** What has succeeded counts; money that is on its way out cannot be spent any more either. */
export const moves = ({ state, amount }: Transaction) =>
  state === 'success' || (amount < 0 && state !== 'error');

/** Cents. */
export const balanceOf = ({ transactions }: Pick<Account, 'transactions'>): number =>
  transactions.filter(moves).reduce((sum, { amount }) => sum + amount, 0);
