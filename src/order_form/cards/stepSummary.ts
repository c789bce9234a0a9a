import dayjs from 'dayjs';
import type { QuantityTypeKey } from '@/core/records/directory';
import { translate } from '@/core/texts';
import type { OrderFormStep } from '../model/orderFormStep';
import { oneDecimal } from '../size/oneDecimal';

/** What is longer does not fit beside the title. */
const LONGEST_BESIDE = 17;

function sizeText(step: OrderFormStep, unit?: QuantityTypeKey | null) {
  const quantity = step.quantity?.value;
  const space = step.space?.value;
  const words = step.words_count?.value;
  if (!quantity || !space || !words) return '';
  const size = oneDecimal(quantity);
  switch (unit) {
    case 'pages': {
      const counted = step.size_type?.value === 'Pages' ? `${size} pages` : `${words} words`;
      return `${counted} (${space === 1 ? 'double' : 'single'} spacing)`;
    }
    case 'slides_with_notes':
      return `${size} slides / ${words} words per slide`;
    case 'slides':
    case 'questions':
    case 'tasks':
    case 'problems':
      return `${size} ${unit}`;
    default:
      return '';
  }
}

function addOnsText({ new_vas_features, vasList }: OrderFormStep) {
  const chosen = (new_vas_features?.value ?? []).filter(({ is_selected }) => is_selected);
  const names = chosen.flatMap(
    ({ feature_id }) => vasList?.find(({ id }) => id === feature_id)?.name ?? [],
  );
  return names.join(', ') || '-';
}

function textOf(step: OrderFormStep, unit?: QuantityTypeKey | null) {
  switch (step.flag) {
    case 'deadline':
      return step.deadline?.value ? dayjs(step.deadline.value).format('MMM D, h:mm A') : '';
    case 'quantity':
      return sizeText(step, unit);
    case 'is_private':
      return translate(
        step.is_private?.value ? 'DRAFT_ORDER.PRIVATE_ORDER' : 'DRAFT_ORDER.OPEN_ORDER',
      );
    case 'promocode':
      return step.promocode?.value || '-';
    case 'number_of_sources':
      return step.number_of_sources?.value?.title ?? '-';
    case 'new_vas_features':
      return addOnsText(step);
    case 'topic':
    case 'subject':
    case 'description':
      return step[step.flag]?.value ?? '';
    default:
      return step[step.flag]?.value?.title ?? '';
  }
}

/** What a step holds, in short: beside its title, or below it when it is long. */
export function stepSummary(
  step: OrderFormStep,
  unit?: QuantityTypeKey | null,
): { beside?: string; below?: string } {
  const text = textOf(step, unit);
  const style = step.style?.value?.title;
  if (step.flag === 'number_of_sources' && style) return { below: `${text} | ${style}` };
  if (text.length > LONGEST_BESIDE) return { below: text };
  return step.flag === 'number_of_sources' || !text ? {} : { beside: text };
}
