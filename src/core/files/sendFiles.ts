import type { FileUpload } from './FileUpload';
import { FileUploaderService } from './FileUploaderService';
import type { PickedFile } from './pickedFile';
import type { UploadTarget } from './uploadTarget';

const ENDS = ['success', 'error', 'cancel'];

const ended = (item: FileUpload) =>
  new Promise<FileUpload>((resolve) => {
    const end = item.changes.subscribe(() => {
      if (!ENDS.includes(item.state.status ?? '')) return;
      queueMicrotask(() => end());
      resolve(item);
    });
  });

/** The file got lost on the way and was not refused. */
const gotLost = ({ state, isRefused }: FileUpload) =>
  state.status === 'error' && !state.response.error && !isRefused;

/** Uploads files and resolves with those that got lost on the way, to be sent again. */
export async function sendFiles(files: PickedFile[], target: UploadTarget): Promise<PickedFile[]> {
  if (files.length === 0) return [];
  // Some may have arrived before the app was closed in the middle of it.
  const asked = files.map((file) => ({ ...file, mayBeStored: true }));
  const ends = FileUploaderService.uploadNow(asked, target).map(ended);
  const items = await Promise.all(ends);
  return items.filter(gotLost).map(({ file }) => file);
}
