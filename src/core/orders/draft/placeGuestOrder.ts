import { handleError } from '../../failures/errorHandler';
import type { PickedFile } from '../../files/pickedFile';
import { sendFiles } from '../../files/sendFiles';
import { uploadTargets } from '../../files/uploadTarget';
import { isRefusal } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import type { DraftOrder, OrderDraft } from '../../records/orderDraft';
import { placeableDeadline } from '../deadlines';
import { Draft } from './Draft';
import { isPriceChange, placeDraft } from './placeDraft';

interface GuestOrder {
  order: OrderDraft;
  files: PickedFile[];
  /** Names the order to the server. */
  uniqueId: string;
  /** What it cost when the visitor decided to sign up for it; cents. */
  agreed?: number;
}

/**
 * `later`: nothing speaks against it, but it is not there yet; `files`: only files are missing;
 * `price`: it costs something else by now, and the customer has not agreed to that.
 */
type GuestOrderState = 'placed' | 'refused' | 'price' | 'later' | 'files';

export interface GuestOrderResult {
  state: GuestOrderState;
  /** It waits for the customer as any other draft. */
  draft?: DraftOrder;
  /** What the customer has agreed to so far; cents. */
  agreed?: number;
}

/** What is still to be done for orders that are not wholly there. */
const begun = new WeakMap<OrderDraft, { draft: Draft; unsent: PickedFile[] }>();
let running: Promise<GuestOrderResult> | undefined;

async function offer({ order, uniqueId, agreed }: GuestOrder, draft: Draft) {
  if (draft.isOver) return 'placed';
  try {
    const deadline = placeableDeadline(order.deadline);
    await draft.create({ ...order, deadline, front_order_id: uniqueId });
    return (await placeDraft(draft, { agreed })) ? 'placed' : 'refused';
  } catch (failure) {
    if (isPriceChange(failure)) return 'price';
    console.log('Error order:', failure);
    handleError(failure);
    return isRefusal(failure) ? 'refused' : 'later';
  }
}

async function place(guest: GuestOrder): Promise<GuestOrderResult> {
  const work = begun.get(guest.order) ?? { draft: new Draft(), unsent: guest.files };
  begun.set(guest.order, work);
  const state = await offer(guest, work.draft);
  const draft = work.draft.order.value;
  if (state === 'later' || !draft?.id) return { state };
  if (state !== 'placed') appEvents.emit('orders:DRAFTS');
  work.unsent = await sendFiles(work.unsent, uploadTargets.customerFiles(draft.id));
  return work.unsent.length > 0 ? { state: 'files' } : { state, draft, agreed: guest.agreed };
}

/**
 * Places what a visitor filled in before signing up, with its files. After a failure the next call
 * goes on with what is there, and a second call joins the first.
 */
export function placeGuestOrder(guest: GuestOrder) {
  running ??= place(guest).finally(() => {
    running = undefined;
  });
  return running;
}
