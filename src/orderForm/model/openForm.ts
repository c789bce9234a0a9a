import { signedOut } from '@/core/auth/session';
import { appEvents } from '@/core/live/appEvents';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import { OrderFormModel } from './OrderFormModel';

/** Forms that were left before the server had everything, by the ids of their drafts. */
const left = new Map<number, OrderFormModel>();
signedOut.subscribe(() => left.clear());

/** The form of a draft as it was left, or a new one. */
export function openForm(params: OrderFormParams, isGuest: boolean) {
  const known = params.draftOrder && left.get(params.draftOrder.id);
  return known ?? new OrderFormModel(params, isGuest);
}

/** The last changes still go to the server, after the form has closed. */
export async function leaveForm(model: OrderFormModel) {
  const { draft } = model;
  if (draft.isGuest) draft.end();
  if (draft.isOver) return;
  const { id } = draft;
  if (id) appEvents.emit('orders:DRAFTS');
  if (draft.state.value.unsaved.length === 0) return;
  if (id) left.set(id, model);
  await draft.settled();
  if (id && left.get(id) === model) left.delete(id);
  appEvents.emit('orders:DRAFTS');
}
