import type { CustomerSettings, Directory } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { isStepDone } from './isStepDone';
import type { OrderFormStep, StepFlag } from './orderFormStep';
import { STEP_INFO } from './stepTexts';

interface StepTexts extends Pick<OrderFormStep, 'flag' | 'title' | 'selectorTitle' | 'info'> {
  /** The step's number, as analytics call it. */
  screen: string;
}

const STEPS: StepTexts[] = [
  {
    flag: 'product',
    title: 'Assignment type',
    screen: 'First',
    selectorTitle: 'Select assignment',
  },
  { flag: 'service', title: 'Service', screen: 'Second', info: STEP_INFO.service },
  { flag: 'level', title: 'Academic level', screen: 'Third' },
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
  { flag: 'subject', title: 'Subject', screen: 'Eighth', selectorTitle: 'Choose your subject' },
  { flag: 'description', title: 'Instructions', screen: 'Ninth' },
  { flag: 'number_of_sources', title: 'Sources & Style', screen: 'Tenth' },
  { flag: 'is_private', title: 'Select order visibility', screen: 'Eleventh' },
  { flag: 'promocode', title: 'Promo code', screen: 'Twelve' },
];

interface FormSource {
  directory: Partial<Directory>;
  draft?: Order;
}

/** The steps of the order form; those that a draft has filled already are done and closed. */
export function buildSteps({ directory, draft }: FormSource): OrderFormStep[] {
  return STEPS.map(({ screen, ...step }) => {
    const displayComplete = isStepDone(step.flag, directory, draft);
    return {
      ...step,
      screen_name: `Order Form ${screen} Step`,
      displayComplete,
      displayUnComplete: !displayComplete,
    };
  });
}

/** Without private orders there is no visibility to choose. */
export function updateFormStepsBasedOnBudget(
  steps: OrderFormStep[],
  settings: CustomerSettings | null,
) {
  const hidden: StepFlag | undefined = settings?.available_private_order ? undefined : 'is_private';
  return steps.filter(({ flag }) => flag !== hidden);
}
