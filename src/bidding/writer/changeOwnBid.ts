import { Auth } from '@/core/auth';
import { isRefusal, markRefusal } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';

const isHired = ({ status, executor }: Order) =>
  status === 'IN_PROGRESS' && executor?.id === Auth.currentUserValue?.id;

/**
 * Sends what a writer does with a bid. The customer may have hired the writer just before: the server
 * then says only that the order takes no more bids, which sounds like bad news.
 */
export async function changeOwnBid<Reply>(orderId: number, send: () => Promise<Reply>) {
  try {
    return await send();
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    const order = await Orders.getOrder(orderId).catch(() => undefined);
    if (!order || !isHired(order)) throw failure;
    appEvents.emit('updateOrder', orderId);
    throw markRefusal({ message: 'You have been hired for this order at the price of your bid' });
  }
}
