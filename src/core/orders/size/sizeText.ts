import type { QuantityTypeKey } from '../../records/directory';
import type { Order } from '../../records/order';
import { oneDecimal } from './oneDecimal';

type Sized = Pick<Order, 'quantity' | 'words_count' | 'size_type'>;

/** A size in the unit of its assignment type, as the customer has given it: "2 pages". */
export function sizeText(
  { quantity, words_count, size_type }: Sized,
  unit?: QuantityTypeKey | null,
) {
  const size = oneDecimal(quantity);
  switch (unit) {
    case 'pages':
      return size_type === 'Pages' ? `${size} pages` : `${words_count} words`;
    case 'slides_with_notes':
      return `${size} slides / ${words_count} words per slide`;
    case 'slides':
    case 'questions':
    case 'tasks':
    case 'problems':
      return `${size} ${unit}`;
    default:
      return '';
  }
}

/** The same with the line spacing, which only pages have: "2 pages (Double spacing)". */
export function spacedSizeText(order: Sized & Pick<Order, 'space'>, unit?: QuantityTypeKey | null) {
  const size = sizeText(order, unit);
  return unit === 'pages' ? `${size} (${order.space === 1 ? 'Double' : 'Single'} spacing)` : size;
}

/** A number of pages or slides with the number of words: "3 pages / 825 words". */
export function sizeInWords(quantity: number, words: number, unit: 'page' | 'slide' = 'page') {
  const size = oneDecimal(quantity);
  return `${size} ${unit}${size === '1' ? '' : 's'} / ${words} words`;
}
