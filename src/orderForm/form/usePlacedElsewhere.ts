import { useEffect, useEffectEvent } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { useValue } from '@/core/live/useValue';
import type { AutoSavedDraft } from '@/core/orders/draft/AutoSavedDraft';
import { placedAlready } from '@/core/orders/draft/Draft';
import { useShowPlaced } from './useShowPlaced';

/**
 * Leads on from a draft to its order when another phone has placed it; not while this phone is busy
 * with the draft itself.
 */
export function usePlacedElsewhere(draft: AutoSavedDraft, isBusy: boolean) {
  const showOrder = useShowPlaced();
  const order = useValue(draft.order);
  const isPlaced = !isBusy && (order?.status ?? 'DRAFT') !== 'DRAFT';
  const leave = useEffectEvent(() => {
    if (draft.isOver || !order?.id) return;
    if (!draft.isSaved) handleError(placedAlready);
    draft.end();
    appEvents.emit('orders:DRAFTS');
    showOrder(order.id, Boolean(order.is_private));
  });
  useEffect(() => {
    if (isPlaced) leave();
  }, [isPlaced]);
}
