import type { Order } from '@/core/records/order';
import type { OrderFormStep, StepFlag } from './orderFormStep';
import type { FormSource } from './startingValue';

type Listed = 'product' | 'service' | 'level' | 'language' | 'subject' | 'number_of_sources';

/** Whether the options know what the draft holds. */
function parseComplete({ directory }: FormSource, draft: Order, flag: Listed) {
  if (flag === 'subject') return !!directory.subjects?.some(({ title }) => title === draft.subject);
  const lists = {
    product: directory.types,
    service: directory.services,
    level: directory.levels,
    language: directory.languages,
    number_of_sources: directory.number_of_sources,
  };
  return !!lists[flag]?.some(({ value }) => value === draft[flag]);
}

const parseCompleteDate = (value: unknown) => Boolean(value);

function isComplete(source: FormSource, flag: StepFlag) {
  if (flag === 'promocode') return true;
  const { draft } = source;
  if (!draft) return false;
  switch (flag) {
    case 'quantity':
    case 'deadline':
    case 'topic':
    case 'description':
      return parseCompleteDate(draft[flag]);
    case 'new_vas_features':
      return parseCompleteDate(draft.vas_features);
    case 'is_private':
      // An open order is a choice too.
      return typeof draft.is_private === 'boolean';
    default:
      return parseComplete(source, draft, flag);
  }
}

/** A step is done and closed when the draft has its value, else it is still to be filled in. */
export function startingFlags(
  source: FormSource,
  flag: StepFlag,
): Pick<OrderFormStep, 'displayComplete' | 'displayUnComplete'> {
  const displayComplete = isComplete(source, flag);
  return { displayComplete, displayUnComplete: !displayComplete };
}
