import { Orders } from '..';
import type { ApiError } from '../../http/apiError';
import type { Order } from '../../records/order';
import { changeOrder } from '../changeOrder';

/** Sizes are counted in parts of a page. */
const LEAST_SIZE = 1e-4;

export const outdatedSize: ApiError = {
  message: 'The size of this order has changed meanwhile. Please choose the new size again.',
};

/**
 * Buys units on top of the size at which the customer chose them. Another phone may have bought them
 * since: then nothing is paid again.
 */
export async function enlargeOrder(id: number, former: number, added: number) {
  const has = (size: number) => (order: Order) => Math.abs(order.quantity - size) < LEAST_SIZE;
  const isEnlarged = has(former + added);
  const latest = await Orders.getOrder(id);
  if (latest && isEnlarged(latest)) return latest;
  if (latest && !has(former)(latest)) throw outdatedSize;
  return changeOrder(id, () => Orders.addQuantity(id, { quantity: added }), isEnlarged);
}
