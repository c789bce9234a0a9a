import { asApiError } from '../http/apiError';
import type { Order } from '../records/order';
import { Orders } from '.';

/** The writer has not delivered yet: the server wants to hear that this is known. */
export const wantsConfirmation = (failure: unknown) =>
  asApiError(failure).code === 'UNABLE_TO_RELEASE_PAYMENT';

/**
 * The answer to a request that changes an order. When it was lost, the order itself tells whether the
 * change was made, and stands for the answer.
 */
export async function answerOf<Reply>(
  request: Promise<Reply>,
  orderId: number,
  isDone: (order: Order) => boolean,
): Promise<Reply | Order> {
  try {
    return await request;
  } catch (failure) {
    if (wantsConfirmation(failure)) throw failure;
    const order = await Orders.getOrder(orderId).catch(() => undefined);
    if (order && isDone(order)) return order;
    throw failure;
  }
}
