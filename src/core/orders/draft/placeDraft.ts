import { Orders } from '..';
import { Billing } from '../../billing';
import { FileUploaderService } from '../../files/FileUploaderService';
import { ApiError } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import type { Order } from '../../records/order';
import { refreshWhenShown } from '../../saving/readUntilShown';
import { translate } from '../../texts';
import { changeOrder } from '../changeOrder';
import { hasPassed, postponeIfTooSoon } from '../deadlines';
import type { AutoSavedDraft } from './AutoSavedDraft';
import { inviteWriters } from './writersOfDraft';

/** Throws when the order costs more than the customer has agreed to. */
export function checkPrice({ order }: AutoSavedDraft, agreed?: number) {
  const { price = 0 } = order.value ?? {};
  if (agreed === undefined || price <= agreed) return;
  // A customer who submits before the first price has arrived has seen none.
  const before = agreed > 0 ? `, not ${Billing.inDollars(agreed)}` : '';
  const message = `The price is ${Billing.inDollars(price)} now${before}. If you agree, please submit the order again`;
  throw new ApiError('refused', { message });
}

/**
 * Places a draft as its form shows it, and only once even if the reply is lost. A deadline that has
 * come too close meanwhile is postponed first. One that has passed has to be chosen again. `agreed`
 * is the price that the customer has seen, in cents: at a higher one nothing is placed.
 */
export async function placeDraft(draft: AutoSavedDraft, agreed?: number) {
  const { id: known } = draft.order.value ?? {};
  const deadline = draft.fields.value.deadline ?? draft.order.value?.deadline;
  if (hasPassed(deadline)) {
    throw new ApiError('refused', { message: translate('DRAFT_ORDER.DEADLINE_HAS_PASSED') });
  }
  draft.take({ deadline: postponeIfTooSoon(deadline) });
  if (!(await draft.saveAll())) return undefined;
  const { id } = draft;
  // A draft that had to be created again has lost its files. The customer has to see that first.
  if (!id || (known && known !== id)) return undefined;
  // The price also rises without a change when the deadline comes closer.
  if (!draft.isPlaced) checkPrice(draft, agreed);
  const isPlaced = ({ status }: Order) => status !== 'DRAFT';
  const order = await changeOrder(id, () => Orders.placeOrder(id), isPlaced, {
    needsNoReread: true,
  });
  if (!order?.id) return undefined;
  // The order's screen would lead back to the form as long as the server shows a draft.
  await refreshWhenShown(() => Orders.getOrder(id), isPlaced);
  draft.end();
  // Failed uploads are tried again: these files belong to the order, too.
  const lost = FileUploaderService.ofOrder(id).filter(({ state }) => state.status === 'error');
  for (const file of lost) void file.upload();

  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:DRAFTS');
  void inviteWriters(id);
  return order;
}
