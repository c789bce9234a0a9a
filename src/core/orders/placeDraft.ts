import { handleError } from '../failures/errorHandler';
import { FileUploaderService } from '../files/FileUploaderService';
import type { PickedFile } from '../files/pickedFile';
import { uploadTargets } from '../files/uploadTarget';
import { appEvents } from '../live/appEvents';
import { changeOrder } from './changeOrder';
import { placeableDeadline } from './deadlines';
import type { Draft } from './draft/Draft';
import { Orders } from '.';

interface Placing {
  /** Writers to invite; whoever is there twice is invited once. */
  writers?: (number | null | undefined)[];
  /** What was attached before the server had the order. */
  files?: PickedFile[];
}

/**
 * Offers a draft to the writers; once, also when the answer is lost on its way. A deadline that has
 * come too close meanwhile is moved first.
 */
export async function placeDraft(draft: Draft, { writers = [], files = [] }: Placing = {}) {
  const { id, deadline } = draft.order.value ?? {};
  if (!id) return undefined;
  const placeable = placeableDeadline(deadline);
  if (placeable !== deadline) await draft.update({ deadline: placeable });
  const request = () => Orders.placeOrder(id);
  const order = await changeOrder(id, request, ({ status }) => status !== 'DRAFT');
  if (!order?.id) return undefined;
  draft.isOver = true;

  appEvents.emit('orders:OPENED');
  appEvents.emit('orders:DRAFTS');
  for (const writer of new Set(writers)) {
    if (writer) Orders.autoInviteWriterToOrder(id, writer).catch(handleError);
  }
  if (files.length > 0) FileUploaderService.uploadNow(files, uploadTargets.customerFiles(id));
  return order;
}
