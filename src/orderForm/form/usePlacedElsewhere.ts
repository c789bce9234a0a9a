import { useEffect, useEffectEvent } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { ApiError } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { useValue } from '@/core/live/useValue';
import type { Draft } from '@/core/orders/draft/Draft';
import { useShowPlaced } from './useShowPlaced';

export const placedElsewhere = new ApiError('refused', {
  message: 'This order has been placed on another device. Your last changes are not in it',
});

interface PlacedElsewhere {
  /** This phone does something with the draft itself, such as placing it. */
  isBusy: boolean;
  /** Something was changed here and is not saved. */
  hasChanges: boolean;
}

/** Leads on from a draft to its order when another phone has placed it. */
export function usePlacedElsewhere(draft: Draft, { isBusy, hasChanges }: PlacedElsewhere) {
  const showOrder = useShowPlaced();
  const order = useValue(draft.order);
  const isPlaced = !isBusy && (order?.status ?? 'DRAFT') !== 'DRAFT';
  const leave = useEffectEvent(() => {
    if (draft.isOver || !order?.id) return;
    if (hasChanges) handleError(placedElsewhere);
    draft.end();
    appEvents.emit('orders:DRAFTS');
    showOrder(order.id, Boolean(order.is_private));
  });
  useEffect(() => {
    if (isPlaced) leave();
  }, [isPlaced]);
}
