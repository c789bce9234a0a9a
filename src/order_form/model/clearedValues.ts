import type { OrderDraft } from '@/core/records/orderDraft';
import type { OrderFormStep } from './orderFormStep';
import type { FormOrder } from './stepInputs';

const CLEARED = [
  'category_other_description',
  'for_final_date',
  'number_of_sources',
  'style',
  'promocode',
] as const;

/** What the user has emptied and the draft still has: a value that stays away is kept there. */
export function clearedValues(steps: OrderFormStep[], order: FormOrder): OrderDraft {
  const names = CLEARED.filter((name) => {
    const control = steps.find((step) => step[name])?.[name];
    const isKept = order[name] !== null && order[name] !== undefined && order[name] !== '';
    return isKept && control?.touched && !control.value;
  });
  return Object.fromEntries(names.map((name) => [name, null]));
}
