import { appEvents } from '@/core/live/appEvents';
import { useSubscription } from '@/core/live/useSubscription';
import type { Order, OrderListItem } from '@/core/records/order';

type Seen = (row: OrderListItem) => Partial<OrderListItem>;

const followSeen = (listener: (order: Order) => void) => appEvents.on('orderSeen', listener);

/**
 * Calls back for each order that the user opens, with the fields that remove the dot from its row.
 */
export const useSeenOrders = (merge: (id: number, seen: Seen) => void) =>
  useSubscription(followSeen, ({ id, new_comments, new_customer_files }) =>
    merge(id, ({ bid }) => ({
      read: true,
      new_comments,
      new_customer_files,
      ...(bid && { bid: { ...bid, writer_read: true } }),
    })),
  );
