import { isRefusal } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { useLeave } from '@/ui/navigation/useLeave';

/**
 * Closes a form that could not change an order, if `isOver` finds nothing left to do: an earlier
 * press may have worked, another phone was faster, or the other party has changed the order.
 */
export function useCloseWhenOver(orderId: number) {
  const leave = useLeave();
  return async (isOver: (order: Order) => boolean, screens?: number) => {
    if (await Orders.getOrder(orderId).then(isOver, isRefusal)) leave(screens);
  };
}
