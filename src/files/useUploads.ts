import { useEffect, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { OrderFile } from '@/core/records/file';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import type { FileQueueObject } from './FileQueueObject';
import { FileUploaderService } from './FileUploaderService';
import { FileUploadFacade } from './FileUploadFacade';
import type { UploadTarget } from './upload/uploadTarget';

const storedId = ({ state }: FileQueueObject) =>
  state.status === 'success' ? state.response.id : undefined;

/** What the user has picked on a screen since it was opened, newest first. */
export function useUploads() {
  const [uploads, setUploads] = useState<FileQueueObject[]>([]);
  useEffect(() => () => FileUploaderService.clearQueue(), []);

  const keep = (isKept: (item: FileQueueObject) => boolean) =>
    setUploads((items) => items.filter(isKept));

  return {
    uploads,

    /** Lets the user pick files and sends them off. */
    async upload(target: UploadTarget) {
      try {
        await new FileUploadFacade(target).showDialog();
      } catch (failure) {
        handleError(failure);
      }
      const added = FileUploaderService.queue.value.filter((item) => item.target === target);
      if (added.length === 0) return;
      easeOnIOS();
      setUploads((items) => [...added, ...items]);
    },

    dismiss(dismissed: FileQueueObject) {
      easeOnIOS();
      keep((item) => item !== dismissed);
    },

    /** The server has deleted the file. */
    dropStored: (id: number) => keep((item) => storedId(item) !== id),

    /** The server's own list has these files by now. */
    leaveOutListed: (listed: OrderFile[]) =>
      keep(
        (item) =>
          !listed.some(
            ({ id, front_id }) => id === storedId(item) || front_id === item.file.front_id,
          ),
      ),
  };
}
