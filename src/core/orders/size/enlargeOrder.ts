import { Orders } from '..';
import { ApiError } from '../../http/apiError';
import type { Order } from '../../records/order';
import { once } from '../../saving/once';

/** Sizes are counted in parts of a page. */
const LEAST_SIZE = 1e-4;

export const outdatedSize = new ApiError('refused', {
  message: 'The size of this order has changed meanwhile. Please choose the new size again.',
});

const has = (order: Order, size: number) => Math.abs(order.quantity - size) < LEAST_SIZE;

/**
 * Buys units on top of the size at which the customer chose them. Another phone, or an earlier press,
 * may have bought them since: then nothing is paid again.
 */
export const enlargeOrder = (id: number, former: number, added: number) =>
  once({
    send: () => Orders.addQuantity(id, { quantity: added }),
    read: () => Orders.getOrder(id),
    find(order) {
      if (has(order, former)) return undefined;
      if (!has(order, former + added)) throw outdatedSize;
      return order;
    },
  });
