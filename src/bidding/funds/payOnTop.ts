import { Billing } from '@/core/billing';
import { newTransaction } from '@/core/billing/newTransaction';
import { Orders } from '@/core/orders';
import { findUnreportedPayment, payOnce } from '@/core/saving/payOnce';
import { askToPayAgain } from '@/deposits/guardDoubleCharge';

export type FundsType = 'funds' | 'bonus';

const requests = { funds: Orders.addFunds, bonus: Orders.addBonus };

const paymentOf = (orderId: number, type: FundsType, dollars: string) => ({
  paymentKey: `${type}-${orderId}-${Number(dollars)}`,
  send: () => requests[type](orderId, dollars),
  read: () => Billing.latest('transactions'),
  find: newTransaction('debit', -Billing.toAmount(dollars), orderId),
  askToPayAgain,
});

type Wanted = Parameters<typeof paymentOf>;

/**
 * Looks for an equal payment whose end the user was not told. Resolves with true if it went through
 * and the user, who is asked, does not want to pay again.
 */
export const isPaidBefore = async (...wanted: Wanted) =>
  (await findUnreportedPayment(paymentOf(...wanted))) !== undefined;

/** Pays an amount on top of the price, from the balance. */
export const payOnTop = (...wanted: Wanted) => payOnce(paymentOf(...wanted));
