import { handleError } from '../failures/errorHandler';
import type { PickedFile } from '../files/pickedFile';
import { sendFiles } from '../files/sendFiles';
import { uploadTargets } from '../files/uploadTarget';
import { isRefusal } from '../http/apiError';
import type { OrderDraft } from '../records/orderDraft';
import { placeableDeadline } from './deadlines';
import { Draft } from './draft/Draft';
import { placeDraft } from './placeDraft';

interface GuestOrder {
  order: OrderDraft;
  files: PickedFile[];
  /** Names the order to the server. */
  uniqueId: string;
}

/** `later`: nothing speaks against it, but it is not there yet; `files`: only files are missing. */
export type GuestOrderState = 'placed' | 'refused' | 'later' | 'files';

/** What is still to be done for orders that are not wholly there. */
const begun = new WeakMap<OrderDraft, { draft: Draft; unsent: PickedFile[] }>();
let running: Promise<GuestOrderState> | undefined;

async function place({ order, files, uniqueId }: GuestOrder): Promise<GuestOrderState> {
  const work = begun.get(order) ?? { draft: new Draft(), unsent: files };
  begun.set(order, work);
  const { draft } = work;
  try {
    if (!draft.isOver) {
      const deadline = placeableDeadline(order.deadline);
      await draft.create({ ...order, deadline, front_order_id: uniqueId });
      if (!(await placeDraft(draft))) return 'refused';
    }
  } catch (failure) {
    console.log('Error order:', failure);
    handleError(failure);
    return isRefusal(failure) ? 'refused' : 'later';
  }
  if (draft.id) work.unsent = await sendFiles(work.unsent, uploadTargets.customerFiles(draft.id));
  return work.unsent.length === 0 ? 'placed' : 'files';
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
