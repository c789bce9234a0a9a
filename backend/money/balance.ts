import type { Account } from '../records/account';

/** Cents; what has succeeded adds up to it. */
export const balanceOf = ({ transactions }: Pick<Account, 'transactions'>): number =>
  transactions
    .filter(({ state }) => state === 'success')
    .reduce((sum, { amount }) => sum + amount, 0);
