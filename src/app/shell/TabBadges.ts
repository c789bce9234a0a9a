import type { BadgeCounts } from '@/core/records/badges';

/** The counters on the tabs. An unset one shows no badge. */
export interface TabBadges {
  /** For customers. */
  orders?: number;
  /** For writers. */
  my_orders?: number;
  /** For writers. */
  jobs?: number;
  chats?: number;
  notifications?: number;
}

/** Nothing while none of the counters is known. */
function sum(...counts: (number | undefined)[]) {
  const known = counts.filter((count) => count !== undefined);
  return known.length > 0 ? known.reduce((total, count) => total + count) : undefined;
}

/** The order counters of a role's tabs. */
export function orderBadges(orders: BadgeCounts['orders'], isCustomer: boolean): TabBadges {
  if (isCustomer) {
    const { bidding_unread, canceled_unread, completed_unread, in_progress_unread } = orders;
    return { orders: sum(bidding_unread, canceled_unread, completed_unread, in_progress_unread) };
  }
  return {
    my_orders: sum(orders.in_progress_new, orders.canceled, orders.completed),
    jobs: sum(orders.new_invited, orders.new_bidding),
  };
}
