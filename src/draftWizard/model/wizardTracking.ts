import { Auth } from '@/core/auth';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';

type Params = Record<string, string | number | undefined>;

/** Tells analytics what the customer does in the wizard. */
export const sendWizardEvent = (name: string, params: Params) =>
  sendEvent(name, { ...params, screen_class: 'Order Form', customer_id: customerId() });

export const userStatus = () => String(Auth.currentUserValue?.state);

export const sendBackClick = () =>
  sendEvent('order_back_click', { customer_id: customerId(), user_status: userStatus() });
