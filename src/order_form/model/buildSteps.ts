import type { CustomerSettings, DirectoryEntry } from '@/core/records/directory';
import { FormControl } from '@/ui/forms/formControl';
import type { Validators } from '@/ui/forms/validate';
import { deadlinePresets } from './deadlinePresets';
import type { OrderFormStep, StepFlag, StepValueName } from './orderFormStep';
import { type FormSource, parseField } from './startingValue';
import { startingFlags } from './startingFlags';
import { STEP_INFO, STYLE_TITLE } from './stepTexts';
import { createGroupsWithRecentSubjects } from './subjectGroups';

const POPULAR_TYPES = [1, 13, 107, 120, 22, 8];
const SERVICES = [1, 2, 3, 4, 5, 6];
const LEVELS = [1, 4, 2, 5, 3];
const POPULAR_SUBJECTS = [63, 11, 35, 77, 62, 48, 29, 37, 91, 161, 79];

/** A draft cannot be made without it. */
const needed: Validators = { isRequiredDraft: true };
const optional: Validators = { isRequiredDraft: false };

/** The entries with these values, in this order. */
function pick<Entry extends DirectoryEntry>(entries: Entry[] = [], values: number[]) {
  return values.flatMap((value) => entries.find((entry) => entry.value === value) ?? []);
}

type StepHead = Pick<OrderFormStep, 'flag' | 'title'> & { screen: string };

/** The steps of the order form, filled from a draft when there is one. */
export function buildSteps(source: FormSource): OrderFormStep[] {
  const { directory, vasList } = source;
  const { subjects = [] } = directory;

  const step = (
    { flag, title, screen }: StepHead,
    checks: { [Name in StepValueName]?: Validators },
    options: Partial<OrderFormStep> = {},
  ): OrderFormStep => {
    const controls = (Object.keys(checks) as StepValueName[]).map((name) => [
      name,
      FormControl.control(parseField(source, name), checks[name]),
    ]);
    return {
      flag,
      title,
      screen_name: `Order Form ${screen} Step`,
      ...startingFlags(source, flag),
      ...options,
      ...Object.fromEntries(controls),
    };
  };

  return [
    step(
      { flag: 'product', title: 'Assignment type', screen: 'First' },
      { product: needed, category_other_description: optional },
      {
        selectorTitle: 'Select assignment',
        directoryGroup: directory.types_group,
        directoryTypes: directory.types,
        popular: pick(directory.types, POPULAR_TYPES),
      },
    ),
    step(
      { flag: 'service', title: 'Service', screen: 'Second' },
      { service: needed },
      { directoryTypes: pick(directory.services, SERVICES), info: STEP_INFO.service },
    ),
    step(
      { flag: 'level', title: 'Academic level', screen: 'Third' },
      { level: needed },
      { directoryTypes: pick(directory.levels, LEVELS) },
    ),
    step(
      { flag: 'language', title: 'Language', screen: 'Fourth' },
      { language: needed },
      { directoryTypes: directory.languages },
    ),
    step(
      { flag: 'quantity', title: 'Size', screen: 'Fifth' },
      { quantity: needed, space: needed, words_count: needed, size_type: optional },
      { directoryTypes: directory.spaces, info: STEP_INFO.quantity },
    ),
    step(
      { flag: 'deadline', title: 'Deadline', screen: 'Sixth' },
      { deadline: needed, for_final_date: optional },
      {
        selectorTitle: 'Select your deadline',
        popular: deadlinePresets(),
        info: STEP_INFO.deadline,
      },
    ),
    step(
      { flag: 'new_vas_features', title: 'Add-ons', screen: 'Tenth' },
      { new_vas_features: optional },
      { vasList },
    ),
    step({ flag: 'topic', title: 'Topic', screen: 'Seventh' }, { topic: { isRequired: true } }),
    step(
      { flag: 'subject', title: 'Subject', screen: 'Eighth' },
      { subject: optional },
      {
        selectorTitle: 'Choose your subject',
        directoryGroup: createGroupsWithRecentSubjects(subjects),
        directoryTypes: subjects,
        popular: pick(subjects, POPULAR_SUBJECTS),
      },
    ),
    step({ flag: 'description', title: 'Instructions', screen: 'Ninth' }, { description: needed }),
    step(
      { flag: 'number_of_sources', title: 'Sources & Style', screen: 'Tenth' },
      { number_of_sources: optional, style: optional },
      {
        directoryTypes: directory.number_of_sources,
        titleStyle: 'Style',
        secondTitle: 'Number of sources',
        secondTitleStyle: STYLE_TITLE,
        directoryTypesStyles: directory.styles,
      },
    ),
    step(
      { flag: 'is_private', title: 'Select order visibility', screen: 'Eleventh' },
      { is_private: optional },
    ),
    step(
      { flag: 'promocode', title: 'Promo code', screen: 'Twelve' },
      { promocode: optional },
    ),
  ];
}

/** Without private orders there is no visibility to choose. */
export function updateFormStepsBasedOnBudget(
  steps: OrderFormStep[],
  settings: CustomerSettings | null,
) {
  const hidden: StepFlag | undefined = settings?.available_private_order ? undefined : 'is_private';
  return steps.filter(({ flag }) => flag !== hidden);
}
