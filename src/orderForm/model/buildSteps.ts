import { hasPassed } from '@/core/orders/deadlines';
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

/** The title of the step that asks for a field. */
export const titleOfField = (name: string) =>
  isFieldName(name) && STEPS.find(({ flag }) => flag === stepOf(name))?.title;

/** Whether the fields hold what a step asks for. */
function isFilled(flag: StepFlag, fields: DraftFields) {
  const { product, category_other_description: name } = fields;
  if (flag === 'product' && product === OTHER_TYPE && !name) return false;
  // Promo code and sources are optional. Sources that were skipped are null, not undefined.
  if (flag === 'promocode') return true;
  return flag === 'number_of_sources'
    ? fields[flag] !== undefined
    : (fields[flag] ?? null) !== null;
}

/** The steps of the form. Customers without private orders are not asked for the visibility. */
const offered = (hasVisibility: boolean) =>
  STEPS.filter(({ flag }) => flag !== 'is_private' || hasVisibility);

/** The first step that is still to be answered. A deadline that has passed is chosen again. */
export const firstUnfilled = (fields: DraftFields, hasVisibility: boolean) =>
  offered(hasVisibility).find(
    ({ flag }) => !isFilled(flag, fields) || (flag === 'deadline' && hasPassed(fields.deadline)),
  )?.flag;

/** Where the customer is in the form. */
export interface Place {
  /** The next step to answer. It remains so until it is saved, even if it has values already. */
  asked?: StepFlag;
  /** An earlier step that the customer has opened again; it is open instead of `asked`. */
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
