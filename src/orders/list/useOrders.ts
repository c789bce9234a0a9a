import { useEffect, useRef, useState } from 'react';
import { Auth } from '@/core/auth';
import { later } from '@/core/later';
import type { ListKeys } from '@/core/lists/infiniteList';
import type { OrderListStatus } from '@/core/records/order';
import { usePagedList } from '@/ui/lists/usePagedList';
import { Orders } from '@/core/orders';
import { orderLists } from './orderLists';
import { useOrderFrames } from './useOrderFrames';

const APPLY_DELAY_MS = 1000;

export interface OrderListStart {
  status: OrderListStatus;
  defaultSort?: string;
  defaultFilter?: string;
}

/** The rows of one list of orders, which follow the stream. */
export function useOrders({ status, defaultSort, defaultFilter }: OrderListStart) {
  const { reloadOn } = orderLists[status];
  const orders = usePagedList(
    () => Orders.getOrders(status, defaultFilter, defaultSort, Auth.currentUserValue?.role),
    {
      reloadOn: reloadOn && [reloadOn],
      isLive: true,
      savedView: { key: `app_orders_list_${status}` },
    },
  );
  useOrderFrames(status, orders);

  const [waiting, setWaiting] = useState(0);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  /** Reads the list with other keys, a moment after they were chosen. */
  const arrange = async (keys: ListKeys, isWhole = false) => {
    setWaiting((count) => count + 1);
    await later(APPLY_DELAY_MS);
    if (isGone.current) return;
    await (isWhole ? orders.filterForce(keys) : orders.filter(keys));
    setWaiting((count) => count - 1);
  };

  const { sort, ordering } = orders.query;
  return {
    ...orders,
    arrange,
    isArranging: waiting > 0,
    /** A writer's pick stands beside the sort that the list has started with. */
    sort: (ordering ?? sort) as string | undefined,
  };
}

export type OrderRows = ReturnType<typeof useOrders>;
