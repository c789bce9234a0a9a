import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { gb } from '@/core/settings/featureFlags';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Orders } from '@/orders/Orders';
import { draftDefaults, orderFormDefaults } from './newOrder';

/** Whom the new order is for. */
interface NewOrder {
  /** The id of a writer to invite to it. */
  writer?: number;
}

export async function openOrderForm(order: NewOrder | { draftOrder: Order } = {}) {
  try {
    const catalogue = await Orders.getVAS();
    if (!catalogue) return;
    const params = { vasList: catalogue.objects, ...orderFormDefaults(), ...order };
    navigate('OrderForm', { screen: 'OrderForm', params });
  } catch (failure) {
    handleError(failure);
  }
}

export async function openDraftWizard(order: NewOrder = {}) {
  const params = { draftDefault: draftDefaults(), ...order };
  navigate('NewDraft', { screen: 'FirstStepDeadline', params });
}

/** Whether the feature flags choose the form or the wizard, which is about to open. */
export function choosesForm() {
  const isNewForm = gb.isOn('new_short_order_form');
  sendEvent('of_new_order_open', {
    screen_name: 'Order Form Open',
    screen_class: isNewForm ? 'Order Form New' : 'Order Form',
    button_text: 'Place a new order',
    customer_id: String(Auth.currentUserValue?.id),
  });
  return isNewForm;
}

/** Opens the way of ordering that the feature flags choose; resolves when it is open. */
export async function openNewOrder(order?: NewOrder) {
  return choosesForm() ? openOrderForm(order) : openDraftWizard(order);
}
