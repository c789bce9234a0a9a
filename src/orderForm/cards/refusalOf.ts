import type { Refusals } from '@/core/orders/draft/refusedFields';
import type { DraftFields } from '@/core/records/orderDraft';
import type { StepFlag } from '../model/orderFormStep';

/** What a step holds beside its main value. */
const BESIDE: Partial<Record<StepFlag, (keyof DraftFields)[]>> = {
  product: ['category_other_description'],
  quantity: ['words_count', 'space', 'size_type'],
  deadline: ['for_final_date'],
  number_of_sources: ['style'],
};

/** Why the server does not take what a step holds; nothing when it does. */
export const refusalOf = (flag: StepFlag, refused: Refusals) =>
  [flag, ...(BESIDE[flag] ?? [])].map((name) => refused[name]).find(Boolean);
