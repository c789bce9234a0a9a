import { Auth } from '@/core/auth';
import { AppConfig } from '@/core/settings/config';
import { handleError } from '@/core/failures/errorHandler';
import { gb } from '@/core/settings/featureFlags';
import { navigate } from '@/core/navigation';
import { sendEvent } from '@/core/tracking/sendEvent';
import { draftDefaults, orderFormDefaults } from '@/order_form/newOrder';
import { Orders } from '@/orders/Orders';
import { actionSheet } from '@/ui/sheet/actionSheet';

async function navigateNewOrderForm() {
  try {
    const catalogue = await Orders.getVAS();
    if (!catalogue) return;
    const params = { vasList: catalogue.objects, ...orderFormDefaults() };
    navigate('OrderForm', { screen: 'OrderForm', params });
  } catch (failure) {
    handleError(failure);
  }
}

async function navigateOldOrderForm() {
  navigate('NewDraft', {
    screen: 'FirstStepDeadline',
    params: { draftDefault: draftDefaults() },
  });
}

/** Lets a developer choose between the two ways of ordering. */
async function showAlertDev() {
  const choice = await new Promise((resolve) =>
    actionSheet(['New order form', 'Old order form', 'Cancel'], resolve),
  );
  if (choice === 0) await navigateNewOrderForm();
  if (choice === 1) await navigateOldOrderForm();
}

/** Opens the way of ordering that the feature flags choose; resolves when it is open. */
export async function placeOrder() {
  if (AppConfig.mode === 'dev') return showAlertDev();
  const isNewForm = gb.isOn('new_short_order_form');
  sendEvent('of_new_order_open', {
    screen_name: 'Order Form Open',
    screen_class: isNewForm ? 'Order Form New' : 'Order Form',
    button_text: 'Place a new order',
    customer_id: String(Auth.currentUserValue?.id),
  });
  return isNewForm ? navigateNewOrderForm() : navigateOldOrderForm();
}
