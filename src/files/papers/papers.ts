import { HttpClient } from '@/core/http/httpClient';
import { path } from '@/core/http/path';
import type { FileListActions, OrderFile } from '@/core/records/file';
import { dropFile, keepFile, keptFile, openFile, shareFile } from '@/platform/localFiles';

/** What papers prove: an application, or a payout account ("pk"). */
export type PaperType = 'application' | 'pk';

const REQUESTS: Record<PaperType, Record<'link' | 'removal', (id: number) => string>> = {
  application: {
    link: (id) => path`/application/file/getlink/${id}`,
    removal: (id) => path`/application/file/delete/${id}/`,
  },
  pk: {
    link: (id) => path`/billing/payment-accounts/file/getlink/${id}/`,
    removal: (id) => path`/billing/payment-accounts/file/delete/${id}/`,
  },
};

/** A paper where it is listed. */
export interface ListedPaper {
  file: OrderFile;
  type: PaperType;
  /** What the whole list allows; it wins over the file's own actions. */
  actions?: FileListActions;
}

type ProgressListener = (percent: number) => void;

const nameOf = ({ id, file_name }: OrderFile) => `${id}-${file_name}`;

export const canDeletePaper = ({ file, actions }: ListedPaper) =>
  (actions ? actions.is_delete : file.actions?.can_delete) === true;

async function fetchCopy({ file, type }: ListedPaper, onProgress: ProgressListener) {
  const name = nameOf(file);
  if (keptFile(name)) return name;
  onProgress(0);
  const { link } = (await HttpClient.get<{ link: string }>(REQUESTS[type].link(file.id))) ?? {};
  if (!link) throw {};
  await keepFile(name, link, (arrived) => onProgress(Math.round(100 * arrived))).catch(() => {
    throw { message: 'Failed to download this file' };
  });
  return name;
}

/** Opens the copy on the phone, which is downloaded when there is none yet. */
export async function openPaper(paper: ListedPaper, onProgress: ProgressListener) {
  const canDownload = paper.actions?.is_download ?? paper.file.actions?.can_download;
  if (canDownload === false) throw { message: 'File unavailable for download' };
  const name = await fetchCopy(paper, onProgress);
  await openFile(name).catch(() => {
    throw { message: 'Can not open the file. No app associated with this file type' };
  });
}

export async function sharePaper(paper: ListedPaper, onProgress: ProgressListener) {
  await shareFile(await fetchCopy(paper, onProgress));
}

export async function deletePaper({ file, type }: ListedPaper) {
  await HttpClient.delete(REQUESTS[type].removal(file.id));
  dropFile(nameOf(file));
}
