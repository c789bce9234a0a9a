import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { showOrderBusy } from '@/core/orders/hire/showOrderBusy';
import { reloadOrderLists } from './reloadOrderLists';

/** Reopens an ended contract. The money that its end returned is taken from the balance again. */
export async function undoContract(orderId: number, end: 'cancel' | 'complete') {
  const request = changeOrder(
    orderId,
    () => Orders.contractUndo(orderId, end),
    ({ status }) => status === 'IN_PROGRESS',
  );
  await showOrderBusy(orderId, request).then(() => reloadOrderLists(orderId), handleError);
}
