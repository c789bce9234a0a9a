import { useEffect, useEffectEvent } from 'react';
import { useValue } from '@/core/live/useValue';
import { handIn, useWizard } from '../model/useWizard';

/** Makes the draft from what was chosen so far, when the step is opened without one. */
export function useNewDraft() {
  const wizard = useWizard();
  const { draft } = wizard;
  const isMade = Boolean(useValue(draft.order)?.status);
  const hasFailed = useValue(draft.state).failed.length > 0;

  const make = () => {
    handIn(wizard);
    void draft.saveAll();
  };
  const begin = useEffectEvent(() => {
    if (!isMade) make();
  });
  useEffect(() => begin(), []);

  return { isMaking: !isMade && !hasFailed, retry: isMade || !hasFailed ? undefined : make };
}
