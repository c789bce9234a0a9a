import { isRefusal } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { useLeave } from '@/ui/navigation/useLeave';

/**
 * For a form that could not change an order: it closes when there is nothing left to do. An earlier
 * press may have worked, another phone was faster, or the other side has changed its mind.
 */
export function useGiveWay(orderId: number) {
  const leave = useLeave();
  return async (isOver: (order: Order) => boolean, screens?: number) => {
    if (await Orders.getOrder(orderId).then(isOver, isRefusal)) leave(screens);
  };
}
