import type { StepFlag } from '@/core/orders/draft/draftFields';

/** A step of the order form. What it holds lies in the fields of the draft. */
export interface OrderFormStep {
  /** The name of the step's main value, which tells the steps apart. */
  flag: StepFlag;
  title: string;
  /** How analytics call the step. */
  screen_name: string;
  /** The text of the field that opens the options. Without it, the options are always visible. */
  selectorTitle?: string;
  /** A heading and the lines under it. */
  info?: string[];
  /** The step was saved or skipped. The next one appears only then. */
  isDone: boolean;
  /** Its editor shows in place of its summary. */
  isOpen: boolean;
}
