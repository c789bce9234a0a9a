import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/orders/Orders';
import { tellOfMove } from './tellOfMove';

/** Lets an ended contract go on, which takes back the money that its end has returned. */
export async function undoContract(orderId: number, end: 'cancel' | 'complete') {
  appEvents.emit('orderSpinner', true);
  await Orders.contractUndo(orderId, end).catch(handleError);
  // Also after a failure: a lost answer does not tell whether the money has moved.
  tellOfMove();
  appEvents.emit('orderSpinner', false);
}
