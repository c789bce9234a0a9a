import { handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { navigate, sameScreenLater } from '@/core/navigation';
import { Orders } from '@/core/orders';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';
import { openDraft } from '@/orderForm/openDraft';

/** Reads a draft before it opens: another phone may have placed or deleted it meanwhile. */
async function goOnWithDraft(id: number) {
  const isWanted = sameScreenLater();
  try {
    const order = await Orders.getOrder(id);
    if (!order || !isWanted()) return;
    if (Orders.isDraft(order)) await openDraft(order);
    else navigate('OrderScreen', { id });
  } catch (failure) {
    if (isRefusal(failure)) appEvents.emit('orders:DRAFTS');
    handleError(failure);
  }
}

/** Opens an order, or the form in which a draft goes on; a draft is read first. */
export function openOrder(order: OrderListItem, status?: OrderListStatus) {
  if (Orders.isDraft(order)) return goOnWithDraft(order.id);
  navigate('OrderScreen', { id: order.id, status });
}
