import { useSyncExternalStore } from 'react';
import { storedFiles } from '@/core/chats/canSend';
import { FileUpload } from '@/core/files/FileUpload';
import type { ListedFile } from '@/core/files/listedFile';

/** Whether the server has all files, so that a message can take them along. */
export const useAreSent = (files: readonly ListedFile[]) =>
  useSyncExternalStore(
    (redraw) => {
      const uploads = files.filter((file) => file instanceof FileUpload);
      const ends = uploads.map(({ changes }) => changes.subscribe(redraw));
      return () => ends.forEach((end) => end());
    },
    () => storedFiles(files) !== undefined,
  );
