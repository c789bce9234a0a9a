import { Billing } from '@/core/billing';
import type { Order } from '@/core/records/order';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { SizeQuote } from './useExtraPrice';

export function sendSizeChosen({ id }: Order, { size, price }: SizeQuote) {
  sendEvent('progress_order_increase_pages', {
    screen_name: 'Increase Number Page',
    screen_class: 'Order In Progress',
    button_text: 'Confirm & Pay',
    click_text: size,
    order_id: id,
    customer_id: customerId(),
    value: Billing.unAmount(price),
  });
}
