import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import type { Order, OrderListItem, OrderListStatus } from '@/core/records/order';
import { gb } from '@/core/settings/featureFlags';
import { sendEvent } from '@/core/tracking/sendEvent';
import { orderFormDefaults } from '@/order_form/newOrder';
import { Orders } from '../Orders';

async function goOnInForm(draftOrder: Order) {
  const catalogue = await Orders.getVAS();
  if (!catalogue) return;
  const params = { vasList: catalogue.objects, draftOrder, ...orderFormDefaults() };
  navigate('OrderForm', { screen: 'OrderForm', params });
}

async function toDraft(id: number) {
  const draftOrder = await Orders.getOrder(id);
  if (!draftOrder) return;
  const isNewForm = gb.isOn('new_short_order_form');
  sendEvent('of_new_order_open', {
    screen_name: 'Order Form Open',
    screen_class: isNewForm ? 'Order Form New' : 'Order Form',
    button_text: 'Place a new order',
    customer_id: String(Auth.currentUserValue?.id),
  });
  if (isNewForm) return goOnInForm(draftOrder);
  const params = { draftOrder, draftDirectory: Constants.directoryValue };
  navigate('NewDraft', { screen: 'FirstStepDeadline', params });
}

/** Opens an order, or the form in which a draft goes on; a draft is read first. */
export function openOrder(order: OrderListItem, status?: OrderListStatus) {
  if (Orders.isDraft(order)) return toDraft(order.id).catch(handleError);
  navigate('OrderScreen', { id: order.id, status });
}
