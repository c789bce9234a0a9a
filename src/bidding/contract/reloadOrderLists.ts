import { appEvents } from '@/core/live/appEvents';

/** An order has ended or goes on: it stands in another of the customer's lists now. */
export function reloadOrderLists(orderId: number) {
  appEvents.emit('updateOrder', orderId);
  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:COMPLETED');
}
