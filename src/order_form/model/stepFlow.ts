import { FormControl } from '@/ui/forms/formControl';
import type { OrderFormStep, SavedValues, StepFlag, StepValueName } from './orderFormStep';

const PROGRESS_OF_STEP = 9;

const isEmpty = (value: unknown) => value === null || value === undefined || value === '';

export const mainValue = (step: OrderFormStep) => step[step.flag]?.value;

/** Where a step stands; the list is one shorter without private orders. */
export const positionOf = (steps: OrderFormStep[], flag: StepFlag) =>
  steps.findIndex((step) => step.flag === flag);

/** The step that is filled in now. */
export const openStepOf = (steps: OrderFormStep[]) =>
  steps.find(({ displayUnComplete }) => displayUnComplete);

function withValues(step: OrderFormStep, values: SavedValues): OrderFormStep {
  const controls = (Object.keys(values) as StepValueName[]).map((name) => [
    name,
    FormControl.setValue(values[name] ?? null, step[name] ?? FormControl.control(null)),
  ]);
  return { ...step, ...Object.fromEntries(controls) };
}

/** Stores what a step has saved and opens the next one that is empty; all others count as done. */
export function saveStep(
  steps: OrderFormStep[],
  index: number,
  saved: OrderFormStep,
  values: SavedValues,
) {
  const names = Object.keys(values) as StepValueName[];
  const controls = Object.fromEntries(names.map((name) => [name, saved[name]]));
  const changed = steps.map((step, at) =>
    at === index ? withValues({ ...step, ...controls }, values) : step,
  );
  const next = changed.findIndex((step, at) => at > index && isEmpty(mainValue(step)));
  return changed.map((step, at) => {
    if (step.flag === 'promocode') return step;
    return { ...step, displayUnComplete: at === next, displayComplete: at !== next };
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
