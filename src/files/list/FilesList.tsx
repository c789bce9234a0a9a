import type { PickedFile } from '@/core/files/pickedFile';
import { type UploadTarget, uploadTargets } from '@/core/files/uploadTarget';
import type { ValueSubject } from '@/core/live/subject';
import type { FileListLook } from './fileListLook';
import { FilesOfComment } from './FilesOfComment';
import { FilesToSend } from './FilesToSend';
import { type FilePages, type OrderOfFiles, ServerFiles } from './ServerFiles';

interface FilesListProps extends FileListLook {
  order?: OrderOfFiles | null;
  /** The server's list. Without it the list holds only what is uploaded through it. */
  filesListProps?: FilePages;
  /** Where picked files go, unless they are a customer's files of the order. */
  filesObject?: UploadTarget;
  /** Holds what is picked while the order is not on the server yet. */
  filesToSend?: ValueSubject<PickedFile[]>;
  /** Called with the ids of the files whenever they change; only without a server's list. */
  handleFilesId?: (ids: number[]) => void;
  /** Called when picking or uploading files begins and ends; only without a server's list. */
  checkUpload?: (isUploading: boolean) => void;
}

/** The files of an order, a draft, a comment or a payout account. */
export function FilesList({
  order,
  filesListProps,
  filesObject,
  filesToSend,
  handleFilesId,
  checkUpload,
  ...look
}: FilesListProps) {
  const orderId = order?.id;
  const target = filesObject ?? (orderId ? uploadTargets.customerFiles(orderId) : undefined);
  if (filesToSend && orderId === undefined) return <FilesToSend look={look} picked={filesToSend} />;
  if (filesListProps) {
    return (
      <ServerFiles
        // A draft gets its id while its form is open.
        key={orderId}
        look={look}
        order={order}
        pages={filesListProps}
        target={target}
      />
    );
  }
  return (
    <FilesOfComment
      key={orderId}
      look={look}
      orderId={orderId}
      target={target}
      handleFilesId={handleFilesId}
      checkUpload={checkUpload}
    />
  );
}
