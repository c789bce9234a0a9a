import { useEffect, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { handleError } from '@/core/failures/errorHandler';
import { useAfterGap } from '@/core/live/useAfterGap';
import { Orders } from '@/core/orders';
import type { BidProfile } from '@/core/records/bid';
import type { Order } from '@/core/records/order';

/** Whether the writer's account is locked: that of the hired one, or of the bidder. */
export function useWriterState(orderId?: number, bidder?: BidProfile) {
  const { isCustomer } = useUser();
  const [order, setOrder] = useState<Order>();
  const wanted = isCustomer ? orderId : undefined;
  const [gaps, setGaps] = useState(0);
  useAfterGap(() => setGaps((count) => count + 1));

  useEffect(() => {
    if (!wanted) return;
    let isHere = true;
    Orders.getOrder(wanted).then((reply) => isHere && setOrder(reply), handleError);
    return () => {
      isHere = false;
    };
  }, [wanted, gaps]);

  const states = [order?.executor?.state, bidder?.state].filter((state) => state !== undefined);
  return {
    isLocked: states.includes('locked'),
    canBeHired: states.some((state) => state !== 'locked'),
  };
}
