import { Billing } from '@/core/billing';
import { newTransaction } from '@/core/billing/newTransaction';
import { Orders } from '@/core/orders';
import { payOnce } from '@/core/saving/payOnce';
import { isWantedAgain } from '@/deposits/guardDoubleCharge';

export type FundsType = 'funds' | 'bonus';

const requests = { funds: Orders.addFunds, bonus: Orders.addBonus };

/**
 * Pays an amount on top of the price, from the balance. Resolves with whether that was a new payment: one
 * from before the app was closed may do for it.
 */
export async function payOnTop(orderId: number, type: FundsType, dollars: string) {
  let isNew = true;
  await payOnce({
    what: `${type}-${orderId}-${Number(dollars)}`,
    send: () => requests[type](orderId, dollars),
    read: () => Billing.latest('transactions'),
    find: newTransaction('debit', -Billing.toAmount(dollars), orderId),
    isWantedAgain: async () => (isNew = await isWantedAgain()),
  });
  return isNew;
}
