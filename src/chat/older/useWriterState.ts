import { useUser } from '@/core/contexts/user';
import { Orders } from '@/core/orders';
import type { BidProfile } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { useRecord } from '@/ui/reading/useRecord';
import { useChangeEffect } from '@/ui/useChangeEffect';

/** Whether the writer's account is locked: that of the hired one, or of the bidder. */
export function useWriterState(orderId?: number, bidder?: BidProfile) {
  const { isCustomer } = useUser();
  const { record, load } = useRecord<{ order?: Order }>(
    async () => (isCustomer && orderId ? { order: await Orders.getOrder(orderId) } : {}),
    { known: {} },
  );
  // A chat that was opened by a push knows its order only later.
  useChangeEffect(() => void load(), [orderId]);

  const states = [record?.order?.executor?.state, bidder?.state].filter(
    (state) => state !== undefined,
  );
  return {
    isLocked: states.includes('locked'),
    canBeHired: states.some((state) => state !== 'locked'),
  };
}
