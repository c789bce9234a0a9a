import { Auth } from '@/core/auth';
import { showFlash } from '@/core/failures/flash';
import { isRefusal } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';

const isHired = ({ status, executor }: Order) =>
  status === 'IN_PROGRESS' && executor?.id === Auth.currentUserValue?.id;

/**
 * Sends a writer's change of a bid. If the server refuses it because the customer has just hired
 * the writer, the writer is told so, and the form closes as after a success.
 */
export async function changeOwnBid(orderId: number, send: () => Promise<unknown>) {
  try {
    await send();
  } catch (failure) {
    const order = isRefusal(failure) && (await Orders.getOrder(orderId).catch(() => undefined));
    if (!order || !isHired(order)) throw failure;
    showFlash('You have been hired for this order at the price of your bid', 'success');
  }
}
