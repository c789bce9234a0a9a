import { handleError } from '../failures/errorHandler';
import { appEvents } from '../live/appEvents';
import type { OrderDraft } from '../records/orderDraft';
import { FileUploaderService } from '../files/FileUploaderService';
import type { PickedFile } from '../files/pickedFile';
import { uploadTargets } from '../files/uploadTarget';
import { placeableDeadline } from './placeableDeadline';
import { Orders } from '.';
import { placeDraft } from './placeDraft';

interface GuestOrder {
  order: OrderDraft;
  files: PickedFile[];
  /** Names the order to the server. */
  uniqueId: string;
}

/** Drafts that are on the server and could not be placed yet. */
const created = new WeakMap<OrderDraft, { id: number; deadline: string }>();
let running: Promise<boolean> | undefined;

/** The draft of the order on the server, with a deadline that it can be placed with. */
async function draftOf({ order, uniqueId }: GuestOrder) {
  const known = created.get(order);
  const deadline = placeableDeadline(known?.deadline ?? order.deadline);
  if (known?.deadline === deadline) return known.id;
  if (known) await Orders.updateDraft({ deadline }, known.id);
  const { id } =
    known ?? (await Orders.createOrder({ ...order, deadline, front_order_id: uniqueId }));
  created.set(order, { id, deadline });
  return id;
}

async function place(guest: GuestOrder) {
  try {
    const id = await draftOf(guest);
    await placeDraft(id);
    appEvents.emit('orders:OPENED');
    if (guest.files.length > 0) {
      FileUploaderService.uploadNow(guest.files, uploadTargets.customerFiles(id));
    }
    return true;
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
