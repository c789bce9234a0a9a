import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { navigate, openOver, sameScreenLater } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { draftDefaults, orderFormDefaults } from '@/core/orders/draft/orderFormDefaults';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import { gb } from '@/core/settings/featureFlags';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';

/** The writer to invite, if any. */
type NewOrder = Pick<OrderFormParams, 'writer'>;

/**
 * Opens the order form on a new order, or on a draft. Resolves when it is open, or when the user has
 * gone elsewhere meanwhile.
 */
export async function openOrderForm(
  order: Pick<OrderFormParams, 'writer' | 'draftOrder'> = {},
  isWanted = sameScreenLater(),
): Promise<void> {
  try {
    const [catalogue] = await Promise.all([
      Orders.getVAS(),
      Constants.directoryValue ?? Constants.getDirectory(),
      // Loads the screen at the same time.
      import('./form/OrderForm'),
    ]);
    if (!catalogue || !isWanted()) return;
    const params = { vasList: catalogue.objects, ...orderFormDefaults(), ...order };
    openOver('OrderForm', { screen: 'OrderForm', params });
  } catch (failure) {
    handleError(failure);
  }
}

export async function openDraftWizard(order: NewOrder = {}) {
  const params = { draftDefault: draftDefaults(), ...order };
  navigate('NewDraft', { screen: 'FirstStepDeadline', params });
}

/** Whether the feature flag chooses the form over the wizard; reports to analytics which opens. */
export function usesOrderForm() {
  const isNewForm = gb.isOn('new_short_order_form');
  sendEvent('of_new_order_open', {
    screen_name: 'Order Form Open',
    screen_class: isNewForm ? 'Order Form New' : 'Order Form',
    button_text: 'Place a new order',
    customer_id: customerId(),
  });
  return isNewForm;
}

/** Opens the way of ordering that the feature flags choose; resolves when it is open. */
export async function openNewOrder(order?: NewOrder) {
  return usesOrderForm() ? openOrderForm(order) : openDraftWizard(order);
}
