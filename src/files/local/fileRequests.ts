import { Auth } from '@/core/auth';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Orders } from '@/core/orders';
import type { FileKind } from './fileRights';

/** Where the file can be fetched for a while. */
export async function findLink(id: number, kind: FileKind) {
  const reply = await Orders.downloadFile(id, kind);
  if (!reply?.link) throw {};
  return reply.link;
}

/**
 * Deletes a file of the server; resolves with whether the user has any there. Of the files of an
 * order each side deletes its own, whichever list they stand in.
 */
export async function deleteStored(id: number, kind: FileKind) {
  if (kind === 'temporary') await Orders.deleteTemporaryFile(id);
  else if (kind === 'pk') await Orders.deletePA(id);
  else if (kind === 'application') await Orders.deleteApplication(id);
  else if (Auth.isCustomer) {
    sendEvent('file_customer_delete');
    await Orders.deleteCustomerFile(id);
  } else if (Auth.isWriter) {
    sendEvent('file_writer_delete');
    await Orders.deleteWriterFile(id);
  } else return false;
  return true;
}
