import type { OrderDraft } from '@/core/records/orderDraft';
import type { OrderFormStep, StepValueName } from './orderFormStep';

/** In the order in which the server gets them. */
const NAMES = [
  'product',
  'category_other_description',
  'service',
  'level',
  'language',
  'quantity',
  'space',
  'words_count',
  'size_type',
  'deadline',
  'for_final_date',
  'new_vas_features',
  'topic',
  'subject',
  'description',
  'number_of_sources',
  'style',
  'is_private',
  'promocode',
] as const satisfies StepValueName[];

function sentValue(name: StepValueName, value: unknown) {
  if (value instanceof Date) return value.toISOString();
  if (name === 'is_private') return value;
  const isEntry = typeof value === 'object' && value !== null && 'value' in value;
  if (isEntry) return name === 'number_of_sources' ? value.value : value.value || null;
  return value || null;
}

/** What is not chosen yet stays away. */
export function handleDeleteEmptyItems(values: object) {
  const chosen = Object.entries(values).filter(([, value]) => (value ?? null) !== null);
  return Object.fromEntries(chosen);
}

/** The values of all steps as the server takes them. */
export function draftValues(steps: OrderFormStep[]): OrderDraft {
  const values = NAMES.map((name) => {
    const step = steps.find((one) => one[name]);
    return [name, sentValue(name, step?.[name]?.value)];
  });
  return handleDeleteEmptyItems(Object.fromEntries(values));
}

/** What the price depends on is there, so that the draft can be made. */
export const isReadyForDraft = (steps: OrderFormStep[]) =>
  steps.every((step) =>
    NAMES.every((name) => {
      const control = step[name];
      const isNeeded = control?.validators?.isRequiredDraft === true && name !== 'description';
      return !isNeeded || Boolean(control.value);
    }),
  );
