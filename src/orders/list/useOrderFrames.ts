import { Auth } from '@/core/auth';
import { useDebouncedCall } from '@/core/live/useDebouncedCall';
import { useFrames } from '@/core/live/useFrames';
import type { BidStreamPayload, OrderStreamPayload } from '@/core/records/frames';
import type { OrderListItem, OrderListStatus, OwnBid } from '@/core/records/order';
import type { useNewRows } from '@/ui/lists/useNewRows';
import { RELOAD_DELAY_MS, type usePagedList } from '@/ui/lists/usePagedList';
import { useSeenOrders } from '../card/useSeenOrders';
import { filterOf, isWanted, isWantedBid } from './availableFilter';
import { orderLists } from './orderLists';

type Rows = ReturnType<typeof usePagedList<OrderListItem, unknown>>;
type News = ReturnType<typeof useNewRows>;

/** Writes what happens to orders into their rows, and counts those that are new. */
export function useOrderFrames(list: OrderListStatus, { pager, query }: Rows, news: News) {
  const refreshSoon = useDebouncedCall(RELOAD_DELAY_MS);
  const isHeld = (id: number) => pager.objects.some((row) => row.id === id);
  /**
   * Whether an order has just moved into the list. If a row has a later change, the order may only
   * be on a page that is not loaded yet.
   */
  const hasCome = ({ status, status_change_date: date }: Partial<OrderListItem>) => {
    const isLatest = !date || !pager.objects.some((row) => (row.status_change_date ?? '') > date);
    return status && orderLists[list].takes?.includes(status) && isLatest;
  };
  const drop = (id: number) => {
    pager.remove(id);
    news.remove(id);
  };

  useFrames('order', ({ event, state, object, order_id }: OrderStreamPayload) => {
    if (Auth.isWriter && event === 'remove_from_saved' && order_id) return drop(order_id);
    if (!object) return;
    const { id } = object;
    // Also without a row for it: the page that holds it may still be loading.
    pager.merge(id, object);
    if (isHeld(id)) return;
    if (object.is_list_hidden) return drop(id);
    if (hasCome(object)) return refreshSoon(() => pager.refresh());
    const isNew = Auth.isWriter && list === 'available' && event === 'new' && state === 'available';
    if (isNew && isWanted(object, filterOf(query))) news.add(id);
  });

  useFrames('bid', ({ event, object }: BidStreamPayload) => {
    if (!object?.order_id) return;
    const { order_id } = object;
    if (!Auth.isWriter) {
      // The frame lacks the number of bids, so the list is read again.
      if (isHeld(order_id)) refreshSoon(() => pager.refresh());
      return;
    }
    // A frame may hold only the changed fields: these must not create a bid in a row that has none.
    pager.merge(order_id, ({ bid }) =>
      bid || object.status ? { bid: { ...bid, ...object } as OwnBid } : {},
    );
    const isNew = !isHeld(order_id) && list === 'bidding' && event === 'new';
    if (isNew && isWantedBid(object, query.filter)) news.add(order_id);
  });

  useSeenOrders((id, seen) => pager.merge(id, seen));
}
