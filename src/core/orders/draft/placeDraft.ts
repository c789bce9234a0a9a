import { Orders } from '..';
import { Billing } from '../../billing';
import { handleError } from '../../failures/errorHandler';
import { ApiError, isRefusal } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import type { DraftFields } from '../../records/orderDraft';
import { inviteToNewOrder } from '../../writers/writerActions';
import { changeOrder } from '../changeOrder';
import { placeableDeadline } from '../deadlines';
import type { Draft } from './Draft';
import { changesOf, holds } from './draftFields';

interface Placing {
  /** Writers to invite, each once. */
  writers?: (number | null | undefined)[];
  /** What the order is to be, should another phone have changed its draft. */
  values?: DraftFields;
  /** The price that the customer has seen; cents. At another one nothing is placed. */
  agreed?: number;
}

const PRICE_CHANGED = 'PRICE_CHANGED';

const priceChanged = (price?: number) =>
  new ApiError('refused', {
    code: PRICE_CHANGED,
    message: `The price is ${Billing.inDollars(price)} now. If you agree, please press the button again`,
  });

export const isPriceChange = (failure: unknown) => isRefusal(failure, PRICE_CHANGED);

/** Throws when the order costs something else than the customer has agreed to. */
export function checkPrice({ order }: Draft, agreed?: number) {
  const price = order.value?.price;
  if (agreed !== undefined && price !== agreed) throw priceChanged(price);
}

/**
 * Offers a draft to the writers; once, also when the answer is lost on its way. A deadline that has
 * come too close meanwhile is moved first.
 */
export async function placeDraft(draft: Draft, { writers = [], values, agreed }: Placing = {}) {
  const { id } = draft;
  if (!id) return undefined;
  if (agreed !== undefined) await draft.read();
  const latest = draft.order.value ?? {};
  // Another phone may have placed it already.
  if (latest.status === 'DRAFT') {
    const deadline = placeableDeadline(values?.deadline ?? latest.deadline);
    const wanted = changesOf({ ...values, deadline }, latest);
    if (!holds(latest, wanted)) await draft.update(wanted);
    // The price rises by itself, too, when the deadline comes closer.
    checkPrice(draft, agreed);
  }
  const request = () => Orders.placeOrder(id);
  const order = await changeOrder(id, request, ({ status }) => status !== 'DRAFT');
  if (!order?.id) return undefined;
  draft.end();

  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:DRAFTS');
  for (const writer of new Set(writers)) {
    if (writer) inviteToNewOrder(id, writer).catch(handleError);
  }
  return order;
}
