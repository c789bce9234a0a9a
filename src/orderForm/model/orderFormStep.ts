import type { OrderDraft } from '@/core/records/orderDraft';

/** The name of a step's main value, which tells the steps apart. */
export type StepFlag = Exclude<
  keyof OrderDraft,
  | 'category_other_description'
  | 'space'
  | 'words_count'
  | 'size_type'
  | 'for_final_date'
  | 'style'
  | 'category'
  | 'subject_other_description'
>;

/** A step of the order form. What it holds lies in the fields of the draft. */
export interface OrderFormStep {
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
