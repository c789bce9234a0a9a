import { HttpClient } from '@/core/httpClient';
import { path } from '@/core/path';
import type { OrderFile } from '@/core/records/file';
import { dropFile, keepFile, keptFile, openFile, shareFile } from '@/platform/localFiles';

const nameOf = ({ id, file_name }: OrderFile) => `${id}-${file_name}`;

async function fetchCopy(paper: OrderFile, onProgress: (percent: number) => void) {
  const name = nameOf(paper);
  if (keptFile(name)) return name;
  onProgress(0);
  const address = path`/application/file/getlink/${paper.id}`;
  const { link } = (await HttpClient.get<{ link: string }>(address)) ?? {};
  if (!link) throw {};
  await keepFile(name, link, (arrived) => onProgress(Math.round(100 * arrived))).catch(() => {
    throw { message: 'Failed to download this file' };
  });
  return name;
}

/** Opens the copy on the phone, which is downloaded when there is none yet. */
export async function openPaper(paper: OrderFile, onProgress: (percent: number) => void) {
  if (paper.actions?.can_download === false) throw { message: 'File unavailable for download' };
  const name = await fetchCopy(paper, onProgress);
  await openFile(name).catch(() => {
    throw { message: 'Can not open the file. No app associated with this file type' };
  });
}

export async function sharePaper(paper: OrderFile, onProgress: (percent: number) => void) {
  await shareFile(await fetchCopy(paper, onProgress));
}

export async function deletePaper(paper: OrderFile) {
  await HttpClient.delete(path`/application/file/delete/${paper.id}/`);
  dropFile(nameOf(paper));
}
