import { FileUpload } from '../files/FileUpload';
import type { ListedFile } from '../files/listedFile';
import type { OrderFile } from '../records/file';
import type { ChatState } from './ChatState';

/** The server's records of attachments, or nothing while one of them has not arrived there. */
export function storedFiles(files: readonly ListedFile[]): OrderFile[] | undefined {
  const stored = files.map((file) => {
    if (file instanceof FileUpload) {
      return file.state.status === 'success' ? file.state.response : undefined;
    }
    return 'id' in file ? file : undefined;
  });
  return stored.every((file) => file !== undefined) ? stored : undefined;
}

/** Whether there is something to send, and all of it can go. */
export const canSend = ({ isReady, txt, files }: ChatState) =>
  isReady && (txt.trim() !== '' || files.length > 0) && storedFiles(files) !== undefined;
