import type { Transaction } from '../records/billing';

/** Finds a payment among the user's transactions: a new one of this amount, for this order. */
export const newTransaction =
  (type: Transaction['transaction_type'], cents: number, orderId?: number) =>
  (now: readonly Transaction[], before: readonly Pick<Transaction, 'id'>[]) =>
    now.find(
      ({ id, transaction_type, amount, order }) =>
        transaction_type === type &&
        amount === cents &&
        (!orderId || !order || order.order_id === orderId) &&
        !before.some((row) => row.id === id),
    );
