import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import type { Draft } from '@/core/orders/draft/Draft';
import { chosenFields, holds } from '@/core/orders/draft/draftFields';
import { sendEvent } from '@/core/tracking/sendEvent';
import { dropChoices } from '../model/dropChoices';
import { useWizard } from '../model/useWizard';

/** Drafts that have been reported to the lists and to analytics. */
const told = new WeakSet<Draft>();

/** Makes the draft from what was chosen so far, when the step is opened without one. */
export function useNewDraft() {
  const { draft, choices } = useWizard();
  const [state, setState] = useState<'making' | 'failed' | 'ready'>(() =>
    draft.order.value?.status ? 'ready' : 'making',
  );

  const create = async () => {
    await draft.create(chosenFields(choices.value));
    // What was chosen anew meanwhile is saved with the next step.
    dropChoices(choices, (name, value) => holds(draft.order.value ?? {}, { [name]: value }));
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
