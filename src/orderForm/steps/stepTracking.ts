import { Auth } from '@/core/auth';
import type { DraftOrder } from '@/core/records/orderDraft';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { OrderFormStep } from '../model/orderFormStep';

/** Who is filling in the form, as analytics call it. */
export const formClass = () =>
  Auth.currentUserValue ? 'Order Form New' : 'Order Form Without Sign Up';

interface StepEvent {
  click_text?: string | number;
  button_text?: string;
  error_type?: string;
  /** The draft, for the events that name it. */
  order?: DraftOrder;
}

/** Tells analytics what the customer does in a step. */
export function sendStepEvent(
  name: string,
  { screen_name }: OrderFormStep,
  { order, ...params }: StepEvent = {},
) {
  sendEvent(name, {
    screen_name,
    screen_class: params.error_type ? 'Order Form New Error' : formClass(),
    customer_id: customerId(),
    order_id: order?.id,
    ...params,
  });
}
