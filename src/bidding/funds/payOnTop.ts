import { Billing } from '@/core/billing';
import { newTransaction } from '@/core/billing/newTransaction';
import { Orders } from '@/core/orders';
import { once } from '@/core/saving/once';

export type FundsType = 'funds' | 'bonus';

const requests = { funds: Orders.addFunds, bonus: Orders.addBonus };

/** Pays an amount on top of the price, from the balance. */
export const payOnTop = (orderId: number, type: FundsType, dollars: string) =>
  once({
    send: () => requests[type](orderId, dollars),
    read: () => Billing.latest('transactions'),
    find: newTransaction('debit', -Billing.toAmount(dollars), orderId),
  });
