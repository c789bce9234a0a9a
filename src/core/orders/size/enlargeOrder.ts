import { Orders } from '..';
import { ApiError } from '../../http/apiError';
import { payOnce } from '../../saving/payOnce';
import { isSameSize } from './isSameSize';

export const outdatedSize = new ApiError('refused', {
  message: 'The size of this order has changed meanwhile. Please choose the new size again.',
});

/**
 * Buys `added` units for an order whose size was `former` when the customer chose them. Another
 * phone, or an earlier press, may have bought them since: then nothing is paid again.
 */
export const enlargeOrder = (id: number, former: number, added: number) =>
  payOnce({
    paymentKey: `size-${id}-${former}-${added}`,
    send: () => Orders.addQuantity(id, { quantity: added }),
    read: async () => [await Orders.getOrder(id)],
    find([order]) {
      if (!order || isSameSize(order.quantity, former)) return undefined;
      if (!isSameSize(order.quantity, former + added)) throw outdatedSize;
      return order;
    },
  });
