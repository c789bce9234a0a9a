import { Auth } from '@/core/auth';
import { ApiError } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import { deleteRecord } from '@/core/saving/deleteRecord';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { FileKind } from './fileRights';

const deletions: Record<FileKind, (id: number) => Promise<unknown>> = {
  temporary: Orders.deleteTemporaryFile,
  pk: Orders.deletePA,
  application: Orders.deleteApplication,
  customer: Orders.deleteCustomerFile,
  executor: Orders.deleteWriterFile,
};

/** Resolves with a link from which the file can be downloaded for a limited time. */
export async function findLink(id: number, kind: FileKind) {
  const reply = await Orders.downloadFile(id, kind);
  if (!reply.link) throw new ApiError('unanswered');
  return reply.link;
}

/**
 * Deletes a file on the server. Each side of an order deletes its own files, whichever list shows
 * them. Resolves with false if the user is neither side and so has no files there.
 */
export async function deleteStored(id: number, listed: FileKind) {
  const isOfOrder = listed === 'customer' || listed === 'executor';
  if (isOfOrder && !Auth.isCustomer && !Auth.isWriter) return false;
  const own = Auth.isCustomer ? 'customer' : 'executor';
  const kind = isOfOrder ? own : listed;
  if (isOfOrder) sendEvent(Auth.isCustomer ? 'file_customer_delete' : 'file_writer_delete');
  await deleteRecord(
    () => deletions[kind](id),
    () => Orders.downloadFile(id, kind),
  );
  return true;
}
