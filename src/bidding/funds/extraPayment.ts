import { Billing } from '@/core/billing';
import { isRefusal } from '@/core/http/apiError';
import { Orders } from '@/core/orders';

export type FundsType = 'funds' | 'bonus';

const requests = { funds: Orders.addFunds, bonus: Orders.addBonus };

/** What the customer has paid on top of the price so far; cents. */
async function paidOnTop(orderId: number, type: FundsType) {
  const order = await Orders.getOrder(orderId);
  return (type === 'funds' ? order?.contract?.added_funds : order?.contract?.bonus) ?? 0;
}

/**
 * Pays an amount on top of the price. When the answer is lost, the order tells whether the money
 * has moved, and nothing is paid again before that is known.
 */
export function extraPayment(orderId: number, type: FundsType) {
  /** The last payment, while it is not known whether it was made. */
  let open: { dollars: string; total: number } | undefined;
  const settle = () => {
    const dollars = open?.dollars ?? '';
    open = undefined;
    return dollars;
  };

  /** Resolves with the dollars that were paid: those of the last try when that one succeeded. */
  return async (dollars: string) => {
    const before = await paidOnTop(orderId, type);
    if (open && before >= open.total) return settle();
    const total = before + Billing.toAmount(dollars);
    open = { dollars, total };
    try {
      await requests[type](orderId, dollars);
      return settle();
    } catch (failure) {
      if (isRefusal(failure)) open = undefined;
      else if ((await paidOnTop(orderId, type).catch(() => before)) >= total) return settle();
      throw failure;
    }
  };
}
