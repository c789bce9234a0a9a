import { Orders } from '..';
import { ApiError } from '../../http/apiError';
import type { Order } from '../../records/order';
import { oneByOne } from '../../saving/oneByOne';
import { payOnce } from '../../saving/payOnce';

/** Sizes are counted in parts of a page. */
const LEAST_SIZE = 1e-4;

export const outdatedSize = new ApiError('refused', {
  message: 'The size of this order has changed meanwhile. Please choose the new size again.',
});

const inTurn = oneByOne();

/**
 * Buys units on top of the size at which the customer chose them. Another phone, or an earlier press,
 * may have bought them since: then nothing is paid again.
 */
export const enlargeOrder = (id: number, former: number, added: number) =>
  inTurn(async () => {
    const has = (order: Order, size: number) => Math.abs(order.quantity - size) < LEAST_SIZE;
    const findBought = async () => {
      const latest = await Orders.getOrder(id);
      if (has(latest, former)) return undefined;
      if (!has(latest, former + added)) throw outdatedSize;
      return latest;
    };
    const buy = () => Orders.addQuantity(id, { quantity: added });
    return (await findBought()) ?? payOnce(buy, findBought);
  });
