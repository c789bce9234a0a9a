import { path } from '../http/path';
import type { UploadStream } from '../records/frames';

/** Where picked files go. */
export interface UploadTarget {
  /** Announces an upload. */
  url: string;
  /** The stream on which the server confirms a stored file. */
  stream: UploadStream;
  /** Returns a stored file when the file's `front_id` is appended. */
  checkUrl: string;
  chat_id?: number;
  order_id?: number;
}

const orderTarget = (id: number, owner: 'customer' | 'executor' | 'comment'): UploadTarget => ({
  url: path`/order/${id}/file/direct-upload/${owner}/`,
  stream: owner === 'executor' ? 'executor_files' : 'customer_files',
  checkUrl: path`/order/file/${owner}/${id}/check/`,
});

/** Every place that takes files, but for the avatar. */
export const uploadTargets = {
  customerFiles: (orderId: number) => ({ ...orderTarget(orderId, 'customer'), order_id: orderId }),
  writerFiles: (orderId: number) => orderTarget(orderId, 'executor'),
  /** Files of the comment with which a contract ends. */
  commentFiles: (orderId: number) => orderTarget(orderId, 'comment'),
  payoutDocuments: (accountId: number): UploadTarget => ({
    url: path`/billing/payment-accounts/${accountId}/file/direct-upload/`,
    stream: 'files_upload',
    checkUrl: path`/billing/payment-accounts/${accountId}/file/check/`,
  }),
  applicationDocuments: (applicationId: number, section: string): UploadTarget => ({
    url: path`/application/${applicationId}/${section}/direct-upload/`,
    stream: 'files_upload',
    checkUrl: path`/application/${applicationId}/check_file/`,
  }),
};
