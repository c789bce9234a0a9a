import type { DraftFields } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import type { OrderFormStep, StepFlag } from './orderFormStep';
import { OTHER_TYPE } from './sizeUnit';
import { openStep } from './stepFlow';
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

/** Whether the fields hold what a step asks for. A promo code can be left out. */
function isFilled(flag: StepFlag, fields: DraftFields) {
  const { product, category_other_description: name } = fields;
  if (flag === 'product' && product === OTHER_TYPE && !name) return false;
  return flag === 'promocode' || (fields[flag] ?? null) !== null;
}

/**
 * The steps of the order form; those that are filled in are done. Who may not have private orders
 * chooses no visibility, unless the draft is private.
 */
export function buildSteps(fields: DraftFields = {}, mayBePrivate = false) {
  const steps = STEPS.filter(
    ({ flag }) => flag !== 'is_private' || mayBePrivate || fields.is_private,
  ).map(({ screen, ...step }): OrderFormStep => ({
    ...step,
    screen_name: `Order Form ${screen} Step`,
    isDone: isFilled(step.flag, fields),
    isOpen: false,
  }));
  return openStep(
    steps,
    steps.findIndex(({ isDone }) => !isDone),
  );
}
