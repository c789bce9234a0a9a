import type { OrderFormStep } from './orderFormStep';

const PROGRESS_OF_STEP = 9;

/** The step that is filled in now. */
export const openStepOf = (steps: OrderFormStep[]) => steps.find(({ isOpen }) => isOpen);

/** How far the customer has come. */
export function progressOf(steps: OrderFormStep[]) {
  const unfinished = steps.findIndex(({ isDone }) => !isDone);
  /** The last card that is shown. */
  const limit = unfinished < 0 ? steps.length : unfinished;
  const open = steps.findIndex(({ isOpen }) => isOpen);
  return {
    limit,
    isComplete: unfinished < 0,
    /** Per cent; more than 100 when nothing is left to do. */
    progress: ((open < 0 ? limit : open) + 1) * PROGRESS_OF_STEP,
  };
}
