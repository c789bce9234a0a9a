import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import type { StepFlag } from '@/core/orders/draft/draftFields';
import { type Refusals, refusalOf } from '@/core/orders/draft/refusedFields';
import type { DraftFields } from '@/core/records/orderDraft';
import { useWork } from '@/ui/useWork';
import { handIn, useWizard } from './useWizard';

/**
 * The order as a step shows it. All steps share the choices, which go to the draft when a step is
 * saved. `asked` names the fields of this step: `save` succeeds only if the server accepts them.
 */
export function useStep(...asked: StepFlag[]) {
  const wizard = useWizard();
  const { draft, choices } = wizard;
  const order = useValue(draft.order);
  const fields = useValue(draft.fields);
  const { unsaved } = useValue(draft.state);
  const chosen = useValue(choices);
  const refused = Object.entries(useValue(draft.refused)).filter(([name]) => !(name in chosen));
  const directory = useValue(Constants.directory);
  const { isBusy, run } = useWork();
  const change = (values: DraftFields) => choices.next({ ...choices.value, ...values });

  const isMissing = () =>
    draft.state.value.unsaved.length > 0 ||
    asked.some((flag) => refusalOf(flag, draft.refused.value));

  /** Saves what was chosen, if there is a draft; resolves with whether the server has it. */
  const save = async () => {
    if (!draft.isBegun) return true;
    handIn(wizard);
    if (isMissing()) await run(() => draft.save());
    return !isMissing();
  };

  return {
    order,
    fields: { ...fields, ...chosen },
    /** Why the server does not take what is shown. */
    refused: Object.fromEntries(refused) as Refusals,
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
    giveUp() {
      choices.next({});
      draft.giveUpChanges();
    },
  };
}

export type Step = ReturnType<typeof useStep>;
