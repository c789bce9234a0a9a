import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import type { OrderDraft } from '@/core/records/orderDraft';
import { FileUploadFacade } from '@/files/FileUploadFacade';
import type { PickedFile } from '@/files/upload/pickedFile';
import { uploadTargets } from '@/files/upload/uploadTarget';
import { placeableDeadline } from '@/order_form/placeableDeadline';
import { Orders } from './Orders';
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
      new FileUploadFacade(uploadTargets.customerFiles(id)).uploadFilesToOrder(guest.files);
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
