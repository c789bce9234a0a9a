import { FileUploaderService } from '../../files/FileUploaderService';
import type { PickedFile } from '../../files/pickedFile';
import { uploadTargets } from '../../files/uploadTarget';
import { ValueSubject } from '../../live/subject';
import type { Draft } from './Draft';

/** Files that are picked before the server has the draft. They are uploaded as soon as it does. */
export function filesOfNewDraft(draft: Draft) {
  const files = new ValueSubject<PickedFile[]>([]);
  const send = () => {
    const picked = files.value;
    if (!draft.id || draft.isOver || picked.length === 0) return;
    files.next([]);
    FileUploaderService.uploadNow(picked, uploadTargets.customerFiles(draft.id));
  };
  draft.order.subscribe(send);
  files.subscribe(send);
  return files;
}
