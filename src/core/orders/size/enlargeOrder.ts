import { Orders } from '..';
import { ApiError } from '../../http/apiError';
import type { Order } from '../../records/order';
import { changeOrder } from '../changeOrder';

/** Sizes are counted in parts of a page. */
const LEAST_SIZE = 1e-4;

export const outdatedSize = new ApiError('refused', {
  message: 'The size of this order has changed meanwhile. Please choose the new size again.',
});

/**
 * Buys units on top of the size at which the customer chose them. Another phone, or an earlier press,
 * may have bought them since: then nothing is paid again.
 */
export async function enlargeOrder(id: number, former: number, added: number) {
  const has = (order: Order, size: number) => Math.abs(order.quantity - size) < LEAST_SIZE;
  const isEnlarged = (order: Order) => has(order, former + added);
  const findBought = async () => {
    const latest = await Orders.getOrder(id);
    if (has(latest, former)) return undefined;
    if (!isEnlarged(latest)) throw outdatedSize;
    return latest;
  };
  // A purchase that was under way has ended when it is this one's turn.
  const buy = async () => (await findBought()) ?? Orders.addQuantity(id, { quantity: added });
  return (await findBought()) ?? changeOrder(id, buy, isEnlarged);
}
