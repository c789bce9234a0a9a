import { Billing } from '@/core/billing';
import { Orders } from '@/core/orders';
import { makeChange } from '@/core/saving/makeChange';

export type FundsType = 'funds' | 'bonus';

const requests = { funds: Orders.addFunds, bonus: Orders.addBonus };

/**
 * Pays an amount on top of the price and resolves with the dollars that were paid. An earlier try
 * without an answer may have arrived after all: then its amount stands, and no more is paid.
 */
export async function payOnTop(orderId: number, type: FundsType, dollars: string) {
  let arrived = 0;
  await makeChange({
    about: `${type} of order ${orderId}`,
    send: () => requests[type](orderId, dollars),
    async read() {
      const contract = (await Orders.getOrder(orderId))?.contract;
      return (type === 'funds' ? contract?.added_funds : contract?.bonus) ?? 0;
    },
    isAdded(paid: number, before: number) {
      arrived = paid - before;
      return arrived > 0;
    },
  });
  return arrived > 0 ? Billing.unAmount(arrived).toFixed(2) : dollars;
}
