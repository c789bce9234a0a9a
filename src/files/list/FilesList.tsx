import type { ReactElement } from 'react';
import { useUser } from '@/core/contexts/user';
import { type UploadTarget, uploadTargets } from '@/core/files/uploadTarget';
import type { InfiniteList } from '@/core/lists/infiniteList';
import type { FileListActions, OrderFile } from '@/core/records/file';
import type { FileKind } from '../local/fileRights';
import { FilesOfComment } from './FilesOfComment';
import { GuestFiles } from './GuestFiles';
import { ServerFiles } from './ServerFiles';

export type FilePages = InfiniteList<OrderFile, { actions: FileListActions }>;

/** What the list looks like and offers. */
export interface FileListLook {
  /** The kind of the files, unless they are a customer's. */
  type?: FileKind;
  /** Stands above the files and scrolls with them; the upload button follows it. */
  listHeader?: ReactElement | null;
  /** Offers to upload files; on unless given. */
  showUpload?: boolean;
  /** Offers it below the header too; on unless given. */
  endShowUpload?: boolean;
  /** The upload button below the header is always there. */
  isForm?: boolean;
  /** The upload button stands at the foot of the list. */
  isDetails?: boolean;
  /** The button says "Attach files". */
  orderFormStep?: boolean;
  /** Says how many files may come and not how large they may be. */
  noInfo?: boolean;
  /** The look of the order form. */
  newForm?: boolean;
  /** Says so when there are no files; on unless given. */
  showEmpty?: boolean;
  /** The writer will send no more files. */
  isOver?: boolean;
  /** Marks files that the user has not seen. */
  showNew?: boolean;
  /** A writer chooses the type of each picked file, which starts its upload. */
  showTypes?: boolean;
  /** Each file's own `actions` say whether it can be deleted. */
  newActions?: boolean;
  /** Several files can be chosen to share or delete them; on unless given. */
  multiSelect?: boolean;
  /** Offers that at the foot; on unless given. */
  showBottomBoard?: boolean;
}

interface FilesListProps extends FileListLook {
  order?: { id?: number } | null;
  /** The server's list. Without it the list holds only what is uploaded through it. */
  filesListProps?: FilePages;
  /** Where picked files go, unless they are a customer's files of the order. */
  filesObject?: UploadTarget;
  /** Hears the ids of the files whenever they change; only without a server's list. */
  handleFilesId?: (ids: number[]) => void;
  /** Hears whether files are being picked or are on their way; only without a server's list. */
  checkUpload?: (isUploading: boolean) => void;
}

/** The files of an order, a draft, a comment or a payout account. */
export function FilesList({
  order,
  filesListProps,
  filesObject,
  handleFilesId,
  checkUpload,
  ...look
}: FilesListProps) {
  const { user } = useUser();
  const orderId = order?.id;
  const target = filesObject ?? (orderId ? uploadTargets.customerFiles(orderId) : undefined);
  // Files of a draft that is not on the server yet are uploaded later.
  if (!user || (look.isForm && orderId === undefined)) return <GuestFiles look={look} />;
  if (filesListProps) {
    return (
      <ServerFiles
        // A draft gets its id while its form is open.
        key={orderId}
        look={look}
        orderId={orderId}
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
