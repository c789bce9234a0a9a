import type { FileUpload } from './FileUpload';
import { FileUploaderService } from './FileUploaderService';
import type { PickedFile } from './pickedFile';
import type { UploadTarget } from './uploadTarget';

const ENDS = ['success', 'error', 'cancel'];

/** Waits for the end of an upload and resolves with its file if that got lost on the way. */
const lostFile = (item: FileUpload) =>
  new Promise<PickedFile[]>((resolve) => {
    item.isLookedAfter = true;
    const end = item.changes.subscribe(() => {
      if (!ENDS.includes(item.state.status ?? '')) return;
      queueMicrotask(() => end());
      resolve(item.isLost ? [item.file] : []);
    });
  });

/** Uploads files and resolves with those that got lost on the way, to be sent again. */
export async function sendFiles(files: PickedFile[], target: UploadTarget): Promise<PickedFile[]> {
  if (files.length === 0) return [];
  // Some may have arrived before the app was closed in the middle of it.
  const asked = files.map((file) => ({ ...file, mayBeStored: true }));
  const ends = FileUploaderService.uploadNow(asked, target).map(lostFile);
  return (await Promise.all(ends)).flat();
}
