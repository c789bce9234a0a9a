import { Auth } from '@/core/auth';
import type { BidStreamPayload, OrderStreamPayload } from '@/core/records/frames';
import type { OrderListItem, OrderListStatus, OwnBid } from '@/core/records/order';
import type { usePagedList } from '@/ui/lists/usePagedList';
import { useFrames } from '@/core/live/useFrames';
import { filterOf, isWanted, isWantedBid } from './availableFilter';
import { orderLists } from './orderLists';

type Rows = ReturnType<typeof usePagedList<OrderListItem, unknown>>;

/** Writes what happens to orders into their rows, and counts those that are new. */
export function useOrderFrames(list: OrderListStatus, orders: Rows) {
  const rowOf = (id: number) => orders.rows?.find((row) => row.id === id);
  /** When no row has changed later, the order has just come and lies on no further page. */
  const hasCome = ({ status, status_change_date: date }: Partial<OrderListItem>) => {
    const isLatest = !date || !orders.rows?.some((row) => (row.status_change_date ?? '') > date);
    return status && orderLists[list].takes?.includes(status) && isLatest;
  };

  useFrames('order', ({ event, state, object, order_id }: OrderStreamPayload) => {
    if (Auth.isWriter && event === 'remove_from_saved' && order_id) return orders.remove(order_id);
    if (!object) return;
    const { id } = object;
    if (rowOf(id)) return orders.merge(id, object);
    // It was counted and is not on offer any more.
    if (object.is_list_hidden) return orders.remove(id);
    if (hasCome(object)) return orders.reloadSoon();
    const isNew = Auth.isWriter && list === 'available' && event === 'new' && state === 'available';
    if (isNew && isWanted(object, filterOf(orders.query))) orders.countNew(id);
  });

  // The bids that others place on a customer's order arrive with the order.
  useFrames('bid', ({ event, object }: BidStreamPayload) => {
    if (!Auth.isWriter || !object?.order_id) return;
    const { order_id } = object;
    const row = rowOf(order_id);
    if (row) return orders.merge(order_id, { bid: { ...row.bid, ...object } as OwnBid });
    const isNew = list === 'bidding' && event === 'new';
    if (isNew && isWantedBid(object, orders.query.filter)) orders.countNew(order_id);
  });
}
