import { isFieldName, type StepFlag, stepOf } from '@/core/orders/draft/draftFields';
import type { DraftFields } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import type { OrderFormStep } from './orderFormStep';
import { OTHER_TYPE } from './sizeUnit';
import { STEP_INFO } from './stepTexts';

interface StepTexts extends Pick<OrderFormStep, 'flag' | 'title' | 'selectorTitle' | 'info'> {
  /** The step's number, as analytics call it. */
  screen: string;
}

const STEPS: StepTexts[] = [
  {
    flag: 'product',
    title: translate('DRAFT_ORDER.ASSIGNMENT_TYPE'),
    screen: 'First',
    selectorTitle: 'Select assignment',
  },
  { flag: 'service', title: 'Service', screen: 'Second', info: STEP_INFO.service },
  { flag: 'level', title: translate('DRAFT_ORDER.ACADEMIC_LEVEL'), screen: 'Third' },
  { flag: 'language', title: 'Language', screen: 'Fourth' },
  { flag: 'quantity', title: 'Size', screen: 'Fifth', info: STEP_INFO.quantity },
  {
    flag: 'deadline',
    title: 'Deadline',
    screen: 'Sixth',
    selectorTitle: 'Select your deadline',
    info: STEP_INFO.deadline,
  },
  { flag: 'new_vas_features', title: 'Add-ons', screen: 'Tenth' },
  { flag: 'topic', title: 'Topic', screen: 'Seventh' },
  {
    flag: 'subject',
    title: 'Subject',
    screen: 'Eighth',
    selectorTitle: translate('DRAFT_INSTRUCTION.SUBJECT_PLACEHOLDER'),
  },
  { flag: 'description', title: 'Instructions', screen: 'Ninth' },
  { flag: 'number_of_sources', title: 'Sources & Style', screen: 'Tenth' },
  { flag: 'is_private', title: 'Select order visibility', screen: 'Eleventh' },
  { flag: 'promocode', title: 'Promo code', screen: 'Twelve' },
];

/** What the form calls a field, by the step that asks for it. */
export const titleOfField = (name: string) =>
  isFieldName(name) && STEPS.find(({ flag }) => flag === stepOf(name))?.title;

/** Whether the fields hold what a step asks for. */
function isFilled(flag: StepFlag, fields: DraftFields) {
  const { product, category_other_description: name } = fields;
  if (flag === 'product' && product === OTHER_TYPE && !name) return false;
  // A promo code can be left out, and so can the sources: null is there once they were.
  if (flag === 'promocode') return true;
  return flag === 'number_of_sources'
    ? fields[flag] !== undefined
    : (fields[flag] ?? null) !== null;
}

/** Who may not have private orders chooses no visibility. */
const offered = (hasVisibility: boolean) =>
  STEPS.filter(({ flag }) => flag !== 'is_private' || hasVisibility);

/** The first step that is still to be answered. */
export const firstUnfilled = (fields: DraftFields, hasVisibility: boolean) =>
  offered(hasVisibility).find(({ flag }) => !isFilled(flag, fields))?.flag;

/** Where the customer is in the form. */
export interface Place {
  /** The step that is to be answered next. It stays that until it is saved, whatever it holds. */
  asked?: StepFlag;
  /** The step that is open in its place, as the customer has come back to it. */
  reopened?: StepFlag;
}

/** The steps of the order form; those that are filled in are done. */
export const buildSteps = (
  fields: DraftFields,
  hasVisibility: boolean,
  { asked, reopened = asked }: Place,
) =>
  offered(hasVisibility).map(({ screen, ...step }): OrderFormStep => ({
    ...step,
    screen_name: `Order Form ${screen} Step`,
    isDone: step.flag !== asked && isFilled(step.flag, fields),
    isOpen: step.flag === reopened,
  }));
