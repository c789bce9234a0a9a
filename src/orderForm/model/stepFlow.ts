import type { DraftFields } from '@/core/records/orderDraft';
import type { OrderFormStep } from './orderFormStep';

const PROGRESS_OF_STEP = 9;

const isEmpty = (value: unknown) => value === null || value === undefined || value === '';

/** The step that is filled in now. */
export const openStepOf = (steps: OrderFormStep[]) =>
  steps.find(({ displayUnComplete }) => displayUnComplete);

/**
 * After a step has been saved the next one that is empty opens, unless it was passed over before; all
 * others count as done.
 */
export function saveStep(
  steps: OrderFormStep[],
  saved: OrderFormStep['flag'],
  fields: DraftFields,
) {
  const index = steps.findIndex(({ flag }) => flag === saved);
  const next = steps.findIndex(
    ({ flag, isSkipped }, at) => at > index && isEmpty(fields[flag]) && !isSkipped,
  );
  return steps.map((step, at) => {
    if (step.flag === 'promocode') return step;
    const isSkipped = at === index ? isEmpty(fields[saved]) : step.isSkipped;
    return { ...step, isSkipped, displayUnComplete: at === next, displayComplete: at !== next };
  });
}

/** Opens a step in place of the one that is open. */
export function openStep(steps: OrderFormStep[], index: number) {
  const open = steps.findIndex(({ displayUnComplete }) => displayUnComplete);
  return steps.map((step, at) => {
    if (at === index) return { ...step, displayUnComplete: true };
    return at === open ? { ...step, displayUnComplete: false } : step;
  });
}

/** How far the customer has come. */
export function progressOf(steps: OrderFormStep[]) {
  const unfinished = steps.findIndex(({ displayComplete }) => !displayComplete);
  /** The last card that is shown. */
  const limit = unfinished < 0 ? steps.length : unfinished;
  const open = steps.findIndex(({ displayUnComplete }) => displayUnComplete);
  return {
    limit,
    isComplete: unfinished < 0,
    /** Per cent; more than 100 when nothing is left to do. */
    progress: ((open < 0 ? limit : open) + 1) * PROGRESS_OF_STEP,
  };
}
