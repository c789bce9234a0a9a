import { handleError } from '@/core/failures/errorHandler';
import { navigate, sameScreenLater } from '@/core/navigation';
import { Orders } from '@/core/orders';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';
import { openDraft } from '@/order_form/openDraft';

async function goOnWithDraft(id: number) {
  const isWanted = sameScreenLater();
  const draft = await Orders.getOrder(id);
  if (draft && isWanted()) await openDraft(draft);
}

/** Opens an order, or the form in which a draft goes on; a draft is read first. */
export function openOrder(order: OrderListItem, status?: OrderListStatus) {
  if (Orders.isDraft(order)) return goOnWithDraft(order.id).catch(handleError);
  navigate('OrderScreen', { id: order.id, status });
}
