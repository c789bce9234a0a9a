import { useState } from 'react';
import { Constants } from '@/core/constants';
import { asApiError } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { useStream } from '@/core/live/useStream';
import { navigate, sameScreenLater } from '@/core/navigation';
import { changesOf, fieldsOf } from '@/core/orders/draft/draftFields';
import type { DraftFields, DraftOrder } from '@/core/records/orderDraft';
import { useWork } from '@/ui/useWork';
import { useWizard } from './useWizard';

/**
 * The draft as a step shows it, with what was changed there. Changes reach the draft when the step is
 * saved; before there is a draft they are kept for it. The step that makes the draft keeps its own
 * ones too: the draft may be on its way already.
 */
export function useStep({ makesDraft = false } = {}) {
  const { draft, start } = useWizard();
  const order = useStream(draft.order);
  const first = useStream(start);
  const directory = useStream(Constants.directory);
  const [edits, setEdits] = useState<DraftFields>({});
  const { isBusy, run: carryOut } = useWork();
  const known = order?.status ? order : (first as DraftOrder);
  const isChanged = Object.keys(edits).length > 0;

  const change = (values: DraftFields) => {
    if (!draft.id) start.next({ ...start.value, ...values });
    if (draft.id || makesDraft) setEdits((known) => ({ ...known, ...values }));
  };

  /** Does something with the draft. When it is gone, deleted on another phone, no step leads on. */
  const run = async (work: () => Promise<unknown>) => {
    const isStillHere = sameScreenLater();
    let isGone = false;
    const isDone = await carryOut(work, (failure) => {
      isGone = asApiError(failure).code === 'not_found';
    });
    if (isGone) appEvents.emit('orders:DRAFTS');
    if (isGone && isStillHere()) navigate('Orders');
    return isDone;
  };

  /** Saves these values; resolves with whether the server has them. */
  const update = (values: DraftFields) => run(() => draft.change(changesOf(values, order ?? {})));

  return {
    order,
    fields: { ...fieldsOf(known, { directory }), ...edits },
    directory,
    change,
    isChanged,
    isBusy,
    run,
    update,
    /** Saves what was changed, if anything was. */
    async save(values = edits) {
      if (!isChanged || !draft.id) return true;
      const isSaved = await update(values);
      if (isSaved) setEdits({});
      return isSaved;
    },
  };
}

export type Step = ReturnType<typeof useStep>;
