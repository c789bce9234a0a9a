import { appEvents } from '@/core/live/appEvents';

/** For an order that has ended or was reopened: it belongs in another list of the customer now. */
export function reloadOrderLists(orderId: number) {
  appEvents.emit('updateOrder', orderId);
  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:COMPLETED');
}
