import { signedOut } from '@/core/auth/session';
import { appEvents } from '@/core/live/appEvents';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import { OrderFormModel } from './OrderFormModel';

/** Forms that were closed while changes were still being saved, by draft id. */
const left = new Map<number, OrderFormModel>();
signedOut.subscribe(() => left.clear());

/** The form of a draft as it was left, or a new one. */
export function openForm(params: OrderFormParams, isGuest: boolean) {
  const known = params.draftOrder && left.get(params.draftOrder.id);
  return known ?? new OrderFormModel(params, isGuest);
}

/** Saves the last changes after the form has closed. */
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
