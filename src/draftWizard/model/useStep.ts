import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import type { DraftFields } from '@/core/records/orderDraft';
import { useWork } from '@/ui/useWork';
import { handIn, useWizard } from './useWizard';

/**
 * The order as a step shows it. What is chosen reaches the draft when a step is saved, and until then
 * nothing of it is lost, whichever way the steps are gone.
 */
export function useStep() {
  const wizard = useWizard();
  const { draft, choices } = wizard;
  const order = useValue(draft.order);
  const fields = useValue(draft.fields);
  const { unsaved } = useValue(draft.state);
  const chosen = useValue(choices);
  const directory = useValue(Constants.directory);
  const { isBusy, run } = useWork();
  const change = (values: DraftFields) => choices.next({ ...choices.value, ...values });

  const isUnsaved = () => draft.state.value.unsaved.length > 0;

  /** Saves what was chosen, if there is a draft; resolves with whether the server has it. */
  const save = async () => {
    if (!draft.isBegun) return true;
    const names = Object.keys(choices.value);
    handIn(wizard);
    if (isUnsaved()) await run(() => draft.save());
    // What the server does not take of another step keeps nobody here.
    return !isUnsaved() && !names.some((name) => name in draft.refused.value);
  };

  return {
    order,
    fields: { ...fields, ...chosen },
    directory,
    change,
    isChanged: draft.isBegun && (unsaved.length > 0 || Object.keys(chosen).length > 0),
    isBusy,
    run,
    save,
    update(values: DraftFields) {
      change(values);
      return save();
    },
    giveUp: () => choices.next({}),
  };
}

export type Step = ReturnType<typeof useStep>;
