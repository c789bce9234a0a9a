import { Billing } from '../billing';
import { handleError } from '../failures/errorHandler';
import type { ApiError } from '../http/apiError';
import { appEvents } from '../live/appEvents';
import { inviteToNewOrder } from '../writers/writerActions';
import { changeOrder } from './changeOrder';
import { placeableDeadline } from './deadlines';
import type { Draft } from './draft/Draft';
import { Orders } from '.';

interface Placing {
  /** Writers to invite; whoever is there twice is invited once. */
  writers?: (number | null | undefined)[];
  /** The price that the customer has seen; cents. At another one nothing is placed. */
  agreed?: number;
}

const priceChanged = (price?: number): ApiError => ({
  message: `The price is ${Billing.inDollars(price)} now. If you agree, please press the button again`,
});

/** Throws when the order costs something else than the customer has agreed to. */
export function checkPrice({ order }: Draft, agreed?: number) {
  const price = order.value?.price;
  if (agreed !== undefined && price !== agreed) throw priceChanged(price);
}

/**
 * Offers a draft to the writers; once, also when the answer is lost on its way. A deadline that has
 * come too close meanwhile is moved first.
 */
export async function placeDraft(draft: Draft, { writers = [], agreed }: Placing = {}) {
  const { id, deadline } = draft.order.value ?? {};
  if (!id) return undefined;
  const placeable = placeableDeadline(deadline);
  if (placeable !== deadline) await draft.update({ deadline: placeable });
  else if (agreed !== undefined) await draft.read();
  // The price rises by itself, too, when the deadline comes closer.
  checkPrice(draft, agreed);
  const request = () => Orders.placeOrder(id);
  const order = await changeOrder(id, request, ({ status }) => status !== 'DRAFT');
  if (!order?.id) return undefined;
  draft.isOver = true;

  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:DRAFTS');
  for (const writer of new Set(writers)) {
    if (writer) inviteToNewOrder(id, writer).catch(handleError);
  }
  return order;
}
