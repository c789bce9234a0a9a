import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { useLeave } from '@/ui/navigation/useLeave';

/**
 * For a form that could not change an order: it closes when there is nothing left to do. An earlier
 * press may have worked, or another phone was faster.
 */
export function useGiveWay(orderId: number) {
  const leave = useLeave();
  return async (isOver: (order: Order) => boolean, screens?: number) => {
    const order = await Orders.getOrder(orderId).catch(() => undefined);
    if (order && isOver(order)) leave(screens);
  };
}
