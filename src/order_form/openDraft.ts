import { Constants } from '@/core/constants';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { choosesForm, openOrderForm } from './openNewOrder';
import { shownDrafts } from './shownDrafts';

/** Goes on with a draft in the way of ordering that the feature flags choose. */
export async function openDraft(draftOrder: Order, copy: { is_similar?: true } = {}) {
  // A push about the draft may have come over its very form.
  if ([...shownDrafts].some(({ id }) => id === draftOrder.id)) return;
  if (choosesForm()) return openOrderForm({ draftOrder });
  const params = { draftOrder, draftDirectory: Constants.directoryValue, ...copy };
  navigate('NewDraft', { screen: 'FirstStepDeadline', params });
}
