import type { ReactElement } from 'react';
import type { FileKind } from '../local/fileRights';

/** What the list looks like and offers. */
export interface FileListLook {
  /** The kind of the files, unless they are a customer's. */
  type?: FileKind;
  /** Stands above the files and scrolls with them; the upload button follows it. */
  listHeader?: ReactElement | null;
  /** Offers to upload files; on unless given. */
  showUpload?: boolean;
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
