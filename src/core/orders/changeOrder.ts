import { isRefusal } from '../http/apiError';
import { appEvents } from '../live/appEvents';
import type { Order } from '../records/order';
import { type Change, makeChange } from '../saving/makeChange';
import { Orders } from '.';

/** Whether the server asks for a confirmation, because the writer has not delivered yet. */
export const wantsConfirmation = (failure: unknown) =>
  isRefusal(failure, 'UNABLE_TO_RELEASE_PAYMENT');

/**
 * Changes an order. Resolves with the reply. After a refused or unanswered request it reads the
 * order, and resolves with that if `isDone` finds the change in it.
 */
export async function changeOrder<Reply>(
  id: number,
  send: () => Promise<Reply>,
  isDone: (order: Order) => boolean,
  { needsNoReread }: Pick<Change<Reply, Order>, 'needsNoReread'> = {},
): Promise<Reply | Order> {
  try {
    return await makeChange({ send, read: () => Orders.getOrder(id), isDone, needsNoReread });
  } catch (failure) {
    // The order may have changed meanwhile: the screens that show it read it again.
    appEvents.emit('updateOrder', id);
    throw failure;
  }
}
