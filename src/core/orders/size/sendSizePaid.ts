import { customerId } from '../../tracking/customerId';
import { sendEvent } from '../../tracking/sendEvent';

/** Tracks that a larger size was paid; its price is in dollars. */
export const sendSizePaid = (order_id: number, value?: number) =>
  sendEvent('progress_order_increase_pages_paid', {
    screen_name: 'Increase Number Page Success',
    screen_class: 'Order In Progress',
    order_id,
    customer_id: customerId(),
    value,
  });
