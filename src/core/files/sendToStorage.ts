import type { FileForm } from '@/platform/files/fileForm';
import { postFile } from '@/platform/files/upload';
import { ApiError, connectionError } from '../http/apiError';
import type { UploadTicket } from '../records/account';

type Upload = Pick<FileForm, 'file' | 'filename' | 'signal' | 'onProgress'>;

/** Posts a file to where its ticket says. Rejects unless the storage has taken it. */
export async function sendToStorage({ url, data }: UploadTicket, upload: Upload) {
  const status = await postFile({ url, fields: data, ...upload }).catch(() => {
    throw connectionError;
  });
  if (status < 200 || status > 299) throw new ApiError('unanswered');
}
