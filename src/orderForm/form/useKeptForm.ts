import { useEffect, useEffectEvent } from 'react';
import { useValue } from '@/core/live/useValue';
import type { AutoSavedDraft } from '@/core/orders/draft/AutoSavedDraft';
import { keepForm } from '@/core/orders/draft/keptForm';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';

/** Keeps a visitor's form while it is open: the phone may close the app. A customer has a draft. */
export function useKeptForm(draft: AutoSavedDraft, { files: kept }: OrderFormParams) {
  const { files, addFilesList } = useOrderContext();
  const order = useValue(draft.order);
  const { objects } = files;
  const restore = useEffectEvent(() => {
    if (objects.length === 0) addFilesList(kept);
  });
  useEffect(() => restore(), []);
  useEffect(() => {
    if (draft.isGuest && order) void keepForm({ draft: order, files: objects });
  }, [draft, order, objects]);
}
