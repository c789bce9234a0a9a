import { FileUpload } from '@/core/files/FileUpload';
import { type FileIdentity, fileIdentity, type ListedFile } from '@/core/files/listedFile';
import type { OrderFile } from '@/core/records/file';
import type { FilePlace } from '../local/fileRights';
import type { FileCardLook } from './FileCardFrame';
import { PickedFileCard } from './PickedFileCard';
import { StoredFileCard } from './StoredFileCard';
import { UploadFileCard } from './UploadFileCard';

export interface FileCardProps extends FilePlace, FileCardLook {
  file: ListedFile;
  /** The server has deleted the file. */
  fileDeleted?: (file: OrderFile) => void;
  /** Marks files that the user has not seen. */
  showNew?: boolean;
  /** A writer chooses the type of a fresh upload, which then starts. */
  showTypes?: boolean;
  /** Small files are downloaded without a tap; true by default. */
  autoDownload?: boolean;

  /** Removes a file from the caller's list; with `localDelete` also one that the server has. */
  localDeleteFunction?: (identity: FileIdentity) => void;
  /** Files of the server are not deleted there, only taken out of the list. */
  localDelete?: boolean;

  /** Several files of the list are being chosen. */
  selectMode?: boolean;
  turnSelectMode?: (on: boolean) => void;
  /** Chooses the file, or leaves it out again. */
  selectFile?: (file: OrderFile) => void;
  selected?: boolean;
  /** The menu offers to choose the file; true by default. */
  multiSelect?: boolean;

  /** The file is offered to be attached again: a tap chooses it. */
  allFiles?: boolean;
  /** With `allFiles`: the files that are chosen so far. */
  selectFiles?: readonly Pick<OrderFile, 'id'>[];
  onToggle?: (file: OrderFile) => void;
}

/** The one card that shows a file anywhere in the app. */
export function FileCard({
  file,
  type,
  actions,
  newActions,
  is_chat,
  isUploader,
  newForm,
  localDelete,
  localDeleteFunction,
  allFiles,
  selectFiles = [],
  onToggle,
  showTypes,
  ...stored
}: FileCardProps) {
  const look = { is_chat, isUploader, newForm };
  const place = { type, actions, newActions };
  const drop = localDeleteFunction && (() => localDeleteFunction(fileIdentity(file)));

  if (file instanceof FileUpload) {
    const upload = { item: file, showTypes, localDelete, drop };
    return <UploadFileCard {...stored} {...upload} place={place} look={look} />;
  }
  if (!('id' in file)) return <PickedFileCard file={file} look={look} drop={drop} />;
  const choice = allFiles && {
    isChosen: selectFiles.some(({ id }) => id === file.id),
    toggle: () => onToggle?.(file),
  };
  return (
    <StoredFileCard
      {...stored}
      file={file}
      place={place}
      look={look}
      choice={choice || undefined}
      deleteLocally={localDelete ? drop : undefined}
    />
  );
}
