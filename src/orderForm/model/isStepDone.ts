import { entryOf } from '@/core/orders/draft/draftFields';
import type { Directory } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { StepFlag } from './orderFormStep';

/** Whether a draft has the value of a step, and the options still know it. */
export function isStepDone(flag: StepFlag, directory: Partial<Directory>, draft?: Order) {
  if (flag === 'promocode') return true;
  if (!draft) return false;
  switch (flag) {
    case 'quantity':
    case 'deadline':
    case 'topic':
    // The subject is a text, and may be the customer's own.
    case 'subject':
    case 'description':
      return Boolean(draft[flag]);
    case 'new_vas_features':
      return Boolean(draft.vas_features);
    case 'is_private':
      // `false` is a choice too: an open order.
      return typeof draft.is_private === 'boolean';
    default:
      return entryOf(flag, draft[flag], directory) !== undefined;
  }
}
