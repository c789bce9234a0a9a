import { Billing } from '@/core/billing';
import { Orders } from '@/core/orders';
import { paymentUnknown, payOnce } from '@/core/saving/payOnce';

export type FundsType = 'funds' | 'bonus';

const requests = { funds: Orders.addFunds, bonus: Orders.addBonus };

/** Pays an amount on top of the price. The order shows whether it has arrived. */
export async function payOnTop(orderId: number, type: FundsType, dollars: string) {
  const readPaid = async () => {
    const { contract } = await Orders.getOrder(orderId);
    return (type === 'funds' ? contract?.added_funds : contract?.bonus) ?? 0;
  };
  const before = await readPaid();
  const findPayment = async () => {
    const arrived = (await readPaid()) - before;
    if (arrived === 0) return undefined;
    // Another phone has paid as well.
    if (arrived !== Billing.toAmount(dollars)) throw paymentUnknown;
    return arrived;
  };
  await payOnce(() => requests[type](orderId, dollars), findPayment);
}
