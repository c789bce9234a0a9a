import { Auth } from '../../auth';
import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import { InfiniteList } from '../../lists/infiniteList';
import type { FileListActions, OrderFile } from '../../records/file';

/** Whose files of an order they are. */
export type FileOwner = 'customer' | 'executor';
/** "temporary" belongs to a comment, "pk" to a payout account. */
export type FileKind = FileOwner | 'temporary' | 'pk' | 'application';

function linkPath(id: number, kind: FileKind) {
  if (kind === 'pk') return path`/billing/payment-accounts/file/getlink/${id}/`;
  if (Auth.isApplicant || kind === 'application') return path`/application/file/getlink/${id}`;
  if (kind === 'temporary') return path`/files/tmp/getlink/${id}/`;
  return path`/order/file/${kind}/getlink/${id}/`;
}

/** Stored files, wherever they belong. */
export const fileRequests = {
  getOrderFiles: (id: number, owner: FileOwner = 'customer') =>
    new InfiniteList<OrderFile, { actions: FileListActions }>(
      path`/order/file/${owner}/${id}/list/`,
    ),

  getAllFiles: async (id: number) =>
    HttpClient.get<{ objects: OrderFile[] }>(path`/order/${id}/all-files/`),

  /** Where a file can be downloaded from for a while. */
  downloadFile: async (id: number, kind: FileKind) =>
    HttpClient.get<{ link: string }>(linkPath(id, kind)),

  deleteWriterFile: async (id: number) =>
    HttpClient.delete(path`/order/file/executor/delete/${id}/`),

  deleteCustomerFile: async (id: number) =>
    HttpClient.delete(path`/order/file/customer/delete/${id}/`),

  deleteTemporaryFile: async (id: number) => HttpClient.delete(path`/files/tmp/${id}/`),

  /** A document of a payout account. */
  deletePA: async (id: number) =>
    HttpClient.delete(path`/billing/payment-accounts/file/delete/${id}/`),

  /** A document of a writer's application. */
  deleteApplication: async (id: number) => HttpClient.delete(path`/application/file/delete/${id}/`),
};
