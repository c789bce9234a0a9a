import { useFrames } from '@/core/live/useFrames';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { useRecord } from '@/ui/reading/useRecord';

/** The order that a form was opened with, kept up to date while the form is open. */
export function useLatestOrder(opened: Order) {
  const { record = opened, load } = useRecord(() => Orders.getOrder(opened.id), {
    known: opened,
    reloadOn: ['updateOrder'],
    isQuiet: true,
  });
  useFrames('order', ({ object }) => {
    if (object?.id === opened.id) void load();
  });
  return record;
}
