import { Billing } from '@/core/billing';
import type { Order } from '@/core/records/order';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { SizeQuote } from './useExtraPrice';

const screen_class = 'Order In Progress';

export function sendSizeChosen({ id }: Order, { size, price }: SizeQuote) {
  sendEvent('progress_order_increase_pages', {
    screen_name: 'Increase Number Page',
    screen_class,
    button_text: 'Confirm & Pay',
    click_text: size,
    order_id: id,
    customer_id: customerId(),
    value: Billing.unAmount(price),
  });
}

export function sendSizePaid({ id }: Order, price: number) {
  sendEvent('progress_order_increase_pages_paid', {
    screen_name: 'Increase Number Page Success',
    screen_class,
    order_id: id,
    customer_id: customerId(),
    value: Billing.unAmount(price),
  });
}
