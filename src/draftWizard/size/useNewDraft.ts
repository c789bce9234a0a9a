import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import type { Draft } from '@/core/orders/draft/Draft';
import { chosenFields } from '@/core/orders/draft/draftFields';
import type { DraftFields } from '@/core/records/orderDraft';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useWizard } from '../model/useWizard';

/** Drafts that the lists and analytics know of. */
const told = new WeakSet<Draft>();

/** Makes the draft from what was chosen so far, when the step is opened without one. */
export function useNewDraft() {
  const { draft, start } = useWizard();
  const [state, setState] = useState<'making' | 'failed' | 'ready'>(() =>
    draft.order.value?.status ? 'ready' : 'making',
  );

  const create = async () => {
    const sent = start.value;
    await draft.create(chosenFields(sent));
    // Somebody may have gone back meanwhile and chosen anew.
    const later = Object.entries(start.value).filter(
      ([name, value]) => value !== sent[name as keyof DraftFields],
    );
    if (later.length > 0) await draft.update(Object.fromEntries(later));
  };

  const make = () => {
    const end = (outcome: typeof state) => {
      setState(outcome);
      if (!draft.id || told.has(draft)) return;
      told.add(draft);
      sendEvent('draft_created', { content_id: `OrderId - ${draft.id}` });
      appEvents.emit('orders:DRAFTS');
    };
    create().then(
      () => end('ready'),
      (failure: unknown) => {
        end('failed');
        handleError(failure);
      },
    );
  };
  const begin = useEffectEvent(() => {
    if (state === 'making') make();
  });
  useEffect(() => begin(), []);

  const retry = () => {
    setState('making');
    make();
  };
  return { isMaking: state === 'making', retry: state === 'failed' ? retry : undefined };
}
