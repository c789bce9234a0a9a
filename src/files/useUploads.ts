import { useEffect, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { FileQueueObject } from '@/core/files/FileQueueObject';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import type { UploadTarget } from '@/core/files/uploadTarget';
import type { OrderFile } from '@/core/records/file';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { FileUploadFacade } from './FileUploadFacade';

const isStored = ({ state }: FileQueueObject) => state.status === 'success';

export const isSending = ({ state }: FileQueueObject) => state.status === 'progress';

/** The server's record of an upload that has arrived. */
export const storedFile = ({ state }: FileQueueObject) =>
  state.status === 'success' ? state.response : undefined;

/** The uploads that the server's list does not show itself. */
export function unlisted(uploads: FileQueueObject[], listed: OrderFile[]) {
  const known = new Set(listed.map(({ front_id }) => front_id));
  return uploads.filter(({ file }) => !known.has(file.front_id));
}

/** What the user has picked on a screen since it was opened, newest first. */
export function useUploads() {
  const [uploads, setUploads] = useState<FileQueueObject[]>([]);
  useEffect(() => () => FileUploaderService.clearQueue(), []);

  /** Draws the list again when an upload has come to something: the item itself stays the same. */
  const follow = (item: FileQueueObject) => {
    let known = item.state.status;
    item.changes.subscribe(({ status }) => {
      if (status === known) return;
      known = status;
      setUploads((items) => [...items]);
    });
  };

  const keep = (isKept: (item: FileQueueObject) => boolean) =>
    setUploads((items) => items.filter(isKept));

  return {
    uploads,

    /** Lets the user pick files and sends them off, unless each waits for its type first. */
    async upload(target: UploadTarget, showTypes = false) {
      // The queue goes on holding the last pick when nothing new comes of this one.
      const before = FileUploaderService.queue.value;
      try {
        await new FileUploadFacade(target, showTypes).showDialog();
      } catch (failure) {
        handleError(failure);
      }
      const added = FileUploaderService.queue.value.filter(
        (item) => item.target === target && !before.includes(item),
      );
      if (added.length === 0) return;
      added.forEach(follow);
      easeOnIOS();
      setUploads((items) => [...added, ...items]);
    },

    /** Puts a new upload of the same file in the place of one that came to nothing. */
    sendAgain(failed: FileQueueObject) {
      failed.cancel();
      const again = FileUploaderService.queueAgain(failed);
      follow(again);
      setUploads((items) => items.map((item) => (item === failed ? again : item)));
      return again;
    },

    /** Takes an upload out of the list, by the client's id of its file. */
    dismiss(front_id: unknown) {
      easeOnIOS();
      for (const item of uploads) if (item.file.front_id === front_id) item.cancel();
      keep((item) => item.file.front_id !== front_id);
    },

    /** The server has deleted the file. */
    dropStored: (id: number) => keep((item) => storedFile(item)?.id !== id),

    /** Those that the server has by now: the next reading of its list brings them, or they are gone. */
    arrived: () => uploads.filter(isStored),
    forget: (known: FileQueueObject[]) => keep((item) => !known.includes(item)),
  };
}
