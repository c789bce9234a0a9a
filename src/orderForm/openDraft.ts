import { Constants } from '@/core/constants';
import { navigate, returnTo } from '@/core/navigation';
import { orderFormDefaults } from '@/core/orders/draft/orderFormDefaults';
import type { Order } from '@/core/records/order';
import { openOrderForm, usesOrderForm } from './openNewOrder';
import { shownDrafts } from './shownDrafts';

/** Goes on with a draft in the way of ordering that the feature flags choose. */
export async function openDraft(draftOrder: Order, copy: { is_similar?: true } = {}) {
  // A push can lead to a draft whose form is already open, perhaps below another page.
  if ([...shownDrafts].some(({ id }) => id === draftOrder.id)) {
    return returnTo('OrderForm', { ...orderFormDefaults(), draftOrder });
  }
  if (usesOrderForm()) return openOrderForm({ draftOrder });
  const params = { draftOrder, draftDirectory: Constants.directoryValue, ...copy };
  navigate('NewDraft', { screen: 'FirstStepDeadline', params });
}
