import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useUser } from '@/core/contexts/user';
import { spacedSizeText } from '@/core/orders/size/sizeText';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { ExtraSizeButton } from './extraSize/ExtraSizeButton';
import { OrderDetailsRow } from './OrderDetailsRow';

/** How large the assignment is; its customer can make it larger while a writer works on it. */
export function SizeDetail({ order, unit }: { order: Order; unit?: QuantityTypeKey }) {
  const { isCustomer } = useUser();
  const isOffered = useFeatureIsOn('edit_assignment_size');
  return (
    <OrderDetailsRow title="Size" value={spacedSizeText(order, unit)}>
      {isOffered && isCustomer && order.status === 'IN_PROGRESS' && (
        <ExtraSizeButton order={order} type={unit} />
      )}
    </OrderDetailsRow>
  );
}
