import type { QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { oneDecimal } from '@/order_form/size/oneDecimal';

type Sized = Pick<Order, 'quantity' | 'words_count' | 'space' | 'size_type'>;

/** The size of an order in the unit of its assignment type, such as "2 pages (Double spacing)". */
export function sizeText(order: Sized, unit?: QuantityTypeKey) {
  const { words_count, space, size_type } = order;
  const quantity = oneDecimal(order.quantity);
  switch (unit) {
    case 'pages': {
      const size = size_type === 'Pages' ? `${quantity} pages` : `${words_count} words`;
      return `${size} (${space === 1 ? 'Double' : 'Single'} spacing)`;
    }
    case 'slides_with_notes':
      return `${quantity} slides / ${words_count} words per slide`;
    case 'slides':
    case 'questions':
    case 'tasks':
    case 'problems':
      return `${quantity} ${unit}`;
    default:
      return '';
  }
}
