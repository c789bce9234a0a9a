import type { QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { OrderDetailsRow } from './OrderDetailsRow';
import { sizeText } from './sizeText';

/** How large the assignment is. */
export function SizeDetail({ order, unit }: { order: Order; unit?: QuantityTypeKey }) {
  return <OrderDetailsRow title="Size" value={sizeText(order, unit)} />;
}
