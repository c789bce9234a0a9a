import { isRefusal } from '../http/apiError';
import { appEvents } from '../live/appEvents';
import type { Order } from '../records/order';
import { makeChange, outcomeUnknown } from '../saving/makeChange';
import { Orders } from '.';

/** The writer has not delivered yet, so the server asks for a confirmation. */
export const wantsConfirmation = (failure: unknown) =>
  isRefusal(failure, 'UNABLE_TO_RELEASE_PAYMENT');

/**
 * Changes an order; see `makeChange`. Resolves with the reply, or with the order when the answer was
 * lost and `isDone` finds the change in it.
 */
export async function changeOrder<Reply>(
  id: number,
  send: () => Promise<Reply>,
  isDone: (order: Order) => boolean,
): Promise<Reply | Order> {
  try {
    return await makeChange({
      about: `order ${id}`,
      send,
      read: () => Orders.getOrder(id),
      isDone,
    });
  } catch (failure) {
    // The open order is read again until it shows what happened.
    if (failure === outcomeUnknown) appEvents.emit('updateOrder', id);
    throw failure;
  }
}
