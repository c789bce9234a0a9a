import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { answerOf } from '@/core/orders/answerOf';
import { Orders } from '@/core/orders';
import { tellOfMove } from './tellOfMove';

/** Lets an ended contract go on, which takes back the money that its end has returned. */
export async function undoContract(orderId: number, end: 'cancel' | 'complete') {
  appEvents.emit('orderSpinner', true);
  try {
    const request = Orders.contractUndo(orderId, end);
    await answerOf(request, orderId, ({ status }) => status === 'IN_PROGRESS');
    tellOfMove();
  } catch (failure) {
    handleError(failure);
  }
  appEvents.emit('orderSpinner', false);
}
