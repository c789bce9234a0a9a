import type { Transaction } from '../records/billing';

/** Finds a payment among the user's transactions: one of this amount that was not there before. */
export const newTransaction =
  (type: Transaction['transaction_type'], cents: number) =>
  (now: readonly Transaction[], before: readonly Transaction[]) =>
    now.find(
      ({ id, transaction_type, amount }) =>
        transaction_type === type && amount === cents && !before.some((row) => row.id === id),
    );
