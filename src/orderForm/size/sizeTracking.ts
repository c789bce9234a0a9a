import type { Size } from '@/core/orders/size/sizeRules';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import { formClass } from '../steps/stepTracking';

/** Tells analytics which size was saved. */
export function sendSizeEvents({ quantity, words, space }: Size, isTooShort: boolean) {
  const send = (name: string, click_text: string | number) =>
    sendEvent(name, {
      screen_name: 'Order Form Fifth Step',
      screen_class: formClass(),
      click_text,
      customer_id: customerId(),
    });
  send('of_line_spacing', space === 1 ? 'Double spacing' : 'Single spacing');
  if (isTooShort) return;
  send('of_number_pages', quantity);
  send('of_words', words);
}
