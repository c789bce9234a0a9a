import { handleError } from '../failures/errorHandler';
import type { OrderDraft } from '../records/orderDraft';
import type { PickedFile } from '../files/pickedFile';
import { placeableDeadline } from './deadlines';
import { Draft } from './draft/Draft';
import { placeDraft } from './placeDraft';

interface GuestOrder {
  order: OrderDraft;
  files: PickedFile[];
  /** Names the order to the server. */
  uniqueId: string;
}

/** The drafts of orders that could not be placed yet. */
const drafts = new WeakMap<OrderDraft, Draft>();
let running: Promise<boolean> | undefined;

async function place({ order, files, uniqueId }: GuestOrder) {
  const draft = drafts.get(order) ?? new Draft();
  drafts.set(order, draft);
  try {
    const deadline = placeableDeadline(order.deadline);
    await draft.create({ ...order, deadline, front_order_id: uniqueId });
    return (await placeDraft(draft, { files })) !== undefined;
  } catch (failure) {
    console.log('Error order:', failure);
    handleError(failure);
    return false;
  }
}

/**
 * Places what a visitor filled in before signing up; tells whether it is out. After a failure the
 * next call goes on with the draft that is there, and a second call joins the first.
 */
export function placeGuestOrder(guest: GuestOrder) {
  running ??= place(guest).finally(() => {
    running = undefined;
  });
  return running;
}
