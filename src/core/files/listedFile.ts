import type { OrderFile } from '../records/file';
import { FileUpload } from './FileUpload';
import type { PickedFile } from './pickedFile';

/** A file of the server, one on its way there, or one that waits for its owner to sign up. */
export type ListedFile = OrderFile | FileUpload | PickedFile;

/** A file that is already part of the order and is attached to a message. */
export type ExistingFile = OrderFile & { existed_file: true };

/** What names a listed file: the server's id, or the client's while there is none. */
export type FileIdentity = number | string;

export function fileIdentity(file: ListedFile): FileIdentity {
  if (file instanceof FileUpload) return file.file.front_id;
  return 'id' in file ? file.id : file.front_id;
}

/** The key of the file that the user has picked last. It stands on top of its list. */
export const lastPicked = (files: ListedFile[] = []) =>
  files.find((file) => file instanceof FileUpload)?.file.front_id;
