import type { StepFlag } from '@/core/orders/draft/draftFields';

/** A step of the order form. What it holds lies in the fields of the draft. */
export interface OrderFormStep {
  /** The name of the step's main value, which tells the steps apart. */
  flag: StepFlag;
  title: string;
  /** How analytics call the step. */
  screen_name: string;
  /** The text of the field that opens the list of options; without it they lie open. */
  selectorTitle?: string;
  /** A heading and the lines under it. */
  info?: string[];
  /** It was saved or passed over; the next one is not shown before. */
  isDone: boolean;
  /** Its editor shows in place of its summary. */
  isOpen: boolean;
}
