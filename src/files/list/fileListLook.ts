import type { ReactElement } from 'react';
import type { FileKind } from '../local/fileRights';

/** What the list looks like and offers. */
export interface FileListLook {
  /** The kind of the files, unless they are a customer's. */
  type?: FileKind;
  /** Stands above the files and scrolls with them; the upload button follows it. */
  listHeader?: ReactElement | null;
  /** Offers to upload files; true by default. */
  showUpload?: boolean;
  /** The upload button below the header is always there. */
  isForm?: boolean;
  /** The upload button stands at the foot of the list. */
  isDetails?: boolean;
  /** The button says "Attach files". */
  orderFormStep?: boolean;
  /** Shows how many files are allowed, not how large they may be. */
  noInfo?: boolean;
  /** The look of the order form. */
  newForm?: boolean;
  /** Shows a note when there are no files; true by default. */
  showEmpty?: boolean;
  /** The writer will send no more files. */
  isOver?: boolean;
  /** Marks files that the user has not seen. */
  showNew?: boolean;
  /** A writer chooses the type of each picked file, which starts its upload. */
  showTypes?: boolean;
  /** Each file's own `actions` say whether it can be deleted. */
  newActions?: boolean;
  /** Several files can be chosen to share or delete them; true by default. */
  multiSelect?: boolean;
  /** Shows the buttons for the chosen files at the foot; true by default. */
  showBottomBoard?: boolean;
}
