import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { gb } from '@/core/settings/featureFlags';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Orders } from '@/orders/Orders';
import { orderFormDefaults } from './newOrder';

async function openInForm(draftOrder: Order) {
  const catalogue = await Orders.getVAS();
  if (!catalogue) return;
  const params = { vasList: catalogue.objects, draftOrder, ...orderFormDefaults() };
  navigate('OrderForm', { screen: 'OrderForm', params });
}

/** Goes on with a draft in the way of ordering that the feature flags choose. */
export async function openDraft(draftOrder: Order, copy: { is_similar?: true } = {}) {
  const isNewForm = gb.isOn('new_short_order_form');
  sendEvent('of_new_order_open', {
    screen_name: 'Order Form Open',
    screen_class: isNewForm ? 'Order Form New' : 'Order Form',
    button_text: 'Place a new order',
    customer_id: String(Auth.currentUserValue?.id),
  });
  if (isNewForm) return openInForm(draftOrder);
  const params = { draftOrder, draftDirectory: Constants.directoryValue, ...copy };
  navigate('NewDraft', { screen: 'FirstStepDeadline', params });
}
