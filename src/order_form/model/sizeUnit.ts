import type { DirectoryEntry } from '@/core/records/directory';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import { FormControl } from '@/ui/forms/formControl';
import type { OrderFormStep } from './orderFormStep';
import type { FormDirectory } from './stepInputs';

/** The assignment types that may have more than the usual number of sources. */
export const isThesis = (type?: Pick<DirectoryEntry, 'title'> | null) =>
  type?.title === 'Thesis / Dissertation';

/** What the directory itself says of a type, until the server has told the details. */
export function knownDetails({ types }: FormDirectory, type?: DirectoryEntry | null) {
  const entry = types?.find(({ value }) => value === type?.value);
  return entry && { quantity_type_key: entry.quantity_type_key };
}

export const hasOtherUnit = (held?: AssignmentTypeDetails, next?: AssignmentTypeDetails) =>
  Boolean(held?.quantity_type_key && next) && held?.quantity_type_key !== next?.quantity_type_key;

/** A size counted in another unit says nothing any more: it is asked for again. */
export function resetSize(steps: OrderFormStep[]) {
  return steps.map((step): OrderFormStep => {
    if (step.flag !== 'quantity') return step;
    const { quantity, space, words_count } = step;
    return {
      ...step,
      quantity: quantity && FormControl.setValue(null, quantity),
      space: space && FormControl.setValue(1, space),
      words_count: words_count && FormControl.setValue(null, words_count),
      displayComplete: false,
      displayUnComplete: true,
    };
  });
}
