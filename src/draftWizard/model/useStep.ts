import { Constants } from '@/core/constants';
import { isRefusal } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { useValue } from '@/core/live/useValue';
import { navigate, sameScreenLater } from '@/core/navigation';
import { changesOf, fieldsOf } from '@/core/orders/draft/draftFields';
import type { DraftFields } from '@/core/records/orderDraft';
import { placedElsewhere } from '@/orderForm/form/usePlacedElsewhere';
import { useWork } from '@/ui/useWork';
import { dropChoices } from './dropChoices';
import { useWizard } from './useWizard';

/**
 * The draft as a step shows it, with what was chosen in any of them. Choices reach the draft when a
 * step is saved, and until then none of them is lost, whichever way the steps are gone.
 */
export function useStep() {
  const { draft, choices } = useWizard();
  const order = useValue(draft.order);
  const chosen = useValue(choices);
  const directory = useValue(Constants.directory);
  const { isBusy, run: carryOut } = useWork();
  const isChanged = draft.id !== undefined && Object.keys(chosen).length > 0;

  /**
   * Does something with the draft. When another phone has deleted it, no step leads on; when it was
   * placed there, its order is shown in place of the step.
   */
  const run = async (work: () => Promise<unknown>) => {
    const isStillHere = sameScreenLater();
    let isGone = false;
    const look = async (failure: unknown) => {
      if (!isRefusal(failure, 'not_found')) throw failure;
      await draft.read().catch((reason: unknown) => {
        isGone = isRefusal(reason);
      });
      if ((draft.order.value?.status ?? 'DRAFT') === 'DRAFT') throw failure;
      choices.next({});
      throw placedElsewhere;
    };
    const isDone = await carryOut(() => work().catch(look));
    if (!isGone) return isDone;
    draft.end();
    appEvents.emit('orders:DRAFTS');
    if (isStillHere()) navigate('Orders');
    return false;
  };

  /** Saves these values; resolves with whether the server has them. */
  const update = (values: DraftFields) => run(() => draft.change(changesOf(values, order ?? {})));

  return {
    order,
    fields: { ...(order?.status && fieldsOf(order, { directory })), ...chosen },
    directory,
    change: (values: DraftFields) => choices.next({ ...choices.value, ...values }),
    isChanged,
    isBusy,
    run,
    update,
    /** Saves what was chosen, if anything was. */
    async save() {
      if (!isChanged) return true;
      const isSaved = await update(chosen);
      if (isSaved) dropChoices(choices, (name, value) => chosen[name] === value);
      return isSaved;
    },
    giveUp: () => choices.next({}),
  };
}

export type Step = ReturnType<typeof useStep>;
