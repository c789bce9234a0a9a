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

/** Where the file can be fetched for a while. */
export async function findLink(id: number, kind: FileKind) {
  const reply = await Orders.downloadFile(id, kind);
  if (!reply.link) throw new ApiError('unanswered');
  return reply.link;
}

/**
 * Deletes a file on the server; resolves with whether the user may have files there. Each side of an
 * order deletes its own files, whichever list shows them.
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
