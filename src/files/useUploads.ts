import { handleError } from '@/core/failures/errorHandler';
import type { FileUpload } from '@/core/files/FileUpload';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import type { UploadTarget } from '@/core/files/uploadTarget';
import { onFrames } from '@/core/live/onFrames';
import { useSubscription } from '@/core/live/useSubscription';
import { useValue } from '@/core/live/useValue';
import type { OrderFile } from '@/core/records/file';
import type { UploadAnswer } from '@/core/records/frames';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { FileUploadFacade } from './FileUploadFacade';

const isStored = ({ state }: FileUpload) => state.status === 'success';

export const isSending = ({ state }: FileUpload) => state.status === 'progress';

/** The server's record of an upload that has arrived. */
export const storedFile = ({ state }: FileUpload) =>
  state.status === 'success' ? state.response : undefined;

/** The uploads that the server's list does not show itself. */
export function unlisted(uploads: FileUpload[], listed: OrderFile[]) {
  const known = new Set<unknown>(listed.flatMap(({ id, front_id }) => [id, front_id ?? id]));
  return uploads.filter(
    (item) => !known.has(item.file.front_id) && !known.has(storedFile(item)?.id),
  );
}

/** What the user has picked for one place, newest first, also before the screen was opened. */
export function useUploads(target?: UploadTarget) {
  const isHere = (item: FileUpload) =>
    // Files of a chat message are shown in the chat.
    item.target.url === target?.url && item.file.chat_id === undefined;
  const uploads = useValue(FileUploaderService.queue).filter(isHere);

  const remove = (isGone: (item: FileUpload) => boolean) =>
    FileUploaderService.remove(uploads.filter(isGone));

  return {
    uploads,

    /** Lets the user pick files and sends them off, unless each waits for its type first. */
    async upload(to: UploadTarget, showTypes = false) {
      const facade = new FileUploadFacade(to, showTypes);
      facade.afterOpenFileCallback = easeOnIOS;
      try {
        await facade.showDialog();
      } catch (failure) {
        handleError(failure);
      }
    },

    /** Takes an upload out of the list, by the client's id of its file. */
    dismiss(front_id: unknown) {
      easeOnIOS();
      for (const item of uploads) if (item.file.front_id === front_id) item.cancel();
      remove(({ file }) => file.front_id === front_id);
    },

    /** The server has deleted the file. */
    dropStored: ({ id, front_id }: OrderFile) =>
      remove((item) => storedFile(item)?.id === id || item.file.front_id === front_id),

    /** Finished uploads. The server's list contains them when it is read from now on. */
    arrived: () => uploads.filter(isStored),
    forget: (known: FileUpload[]) => FileUploaderService.remove(known),
  };
}

const UPLOAD_STREAMS = ['customer_files', 'executor_files', 'files_upload'] as const;

/** Calls `listener` for files that the user has sent from another phone or with a message. */
export function useOtherUploads(uploads: FileUpload[], listener: (file: OrderFile) => void) {
  useSubscription<UploadAnswer>(
    (hear) => onFrames(UPLOAD_STREAMS, hear),
    ({ event, file }) => {
      const isKnown = uploads.some((item) => item.file.front_id === file?.front_id);
      if (event === 'file_upload_success' && !isKnown) listener(file);
    },
  );
}
