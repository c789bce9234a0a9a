import { useState } from 'react';
import { Auth } from '@/core/auth';
import { SavedView } from '@/core/lists/savedView';
import { Orders } from '@/core/orders';
import type { OrderListStatus } from '@/core/records/order';
import { useNewRows } from '@/ui/lists/useNewRows';
import { usePagedList } from '@/ui/lists/usePagedList';
import { orderLists } from './orderLists';
import { useOrderFrames } from './useOrderFrames';

export interface OrderListStart {
  status: OrderListStatus;
  defaultSort?: string;
  defaultFilter?: string;
}

/** The rows of one list of orders, which follow the stream. */
export function useOrders({ status, defaultSort, defaultFilter }: OrderListStart) {
  const { reloadOn, keepsFilter } = orderLists[status];
  const [view] = useState(() => new SavedView(`app_orders_list_${status}`));
  const orders = usePagedList(
    () => Orders.getOrders(status, defaultFilter, defaultSort, Auth.currentUserValue?.role),
    {
      reloadOn: reloadOn && [reloadOn],
      isLive: true,
      startWith: keepsFilter && (() => view.restore()),
    },
  );
  const news = useNewRows(orders);
  useOrderFrames(status, orders, news);

  const { sort, ordering } = orders.query;
  return {
    ...orders,
    news,
    view,
    /** A writer's choice is sent as `ordering`, beside the `sort` that the list started with. */
    sort: (ordering ?? sort) as string | undefined,
  };
}

export type OrderRows = ReturnType<typeof useOrders>;
