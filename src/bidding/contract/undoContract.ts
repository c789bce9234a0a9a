import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { showOrderBusy } from '@/core/orders/hire/showOrderBusy';
import { reloadOrderLists } from './reloadOrderLists';

/** Lets an ended contract go on, which takes back the money that its end has returned. */
export async function undoContract(orderId: number, end: 'cancel' | 'complete') {
  const request = changeOrder(
    orderId,
    () => Orders.contractUndo(orderId, end),
    ({ status }) => status === 'IN_PROGRESS',
  );
  await showOrderBusy(orderId, request).then(() => reloadOrderLists(orderId), handleError);
}
