import { Orders } from '..';
import { Billing } from '../../billing';
import { handleError } from '../../failures/errorHandler';
import { ApiError, isRefusal } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import { inviteToNewOrder } from '../../writers/writerActions';
import { changeOrder } from '../changeOrder';
import { placeableDeadline } from '../deadlines';
import type { AutoSavedDraft } from './AutoSavedDraft';
import { takeWriters } from './writersOfDraft';

const PRICE_CHANGED = 'PRICE_CHANGED';

const priceChanged = (price?: number) =>
  new ApiError('refused', {
    code: PRICE_CHANGED,
    message: `The price is ${Billing.inDollars(price)} now. If you agree, please press the button again`,
  });

export const isPriceChange = (failure: unknown) => isRefusal(failure, PRICE_CHANGED);

/** Throws when the order costs something else than the customer has agreed to. */
export function checkPrice({ order }: AutoSavedDraft, agreed?: number) {
  const price = order.value?.price;
  if (agreed !== undefined && price !== agreed) throw priceChanged(price);
}

/**
 * Offers a draft to the writers as its form shows it; once, also when the answer is lost on its way.
 * A deadline that has come too close meanwhile is moved first. `agreed` is the price that the customer
 * has seen, in cents: at another one nothing is placed.
 */
export async function placeDraft(draft: AutoSavedDraft, agreed?: number) {
  const { id: known, deadline } = draft.order.value ?? {};
  draft.take({ deadline: placeableDeadline(draft.fields.value.deadline ?? deadline) });
  if (!(await draft.saveAll())) return undefined;
  const { id } = draft;
  // One that had to be made again has lost its files, which its customer sees first.
  if (!id || (known && known !== id)) return undefined;
  // The price rises by itself, too, when the deadline comes closer.
  if (draft.order.value?.status === 'DRAFT') checkPrice(draft, agreed);
  const request = () => Orders.placeOrder(id);
  const order = await changeOrder(id, request, (latest) => latest.status !== 'DRAFT');
  if (!order?.id) return undefined;
  draft.end();

  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:DRAFTS');
  for (const writer of new Set(await takeWriters(id))) {
    inviteToNewOrder(id, writer).catch(handleError);
  }
  return order;
}
