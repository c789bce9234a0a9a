import type { FileKind } from '@/core/orders/requests/files';
import type { FileActions, FileListActions, OrderFile } from '@/core/records/file';

export type { FileKind };

/** Where a file is listed. */
export interface FilePlace {
  type?: FileKind;
  /** What the whole list allows. */
  actions?: FileListActions;
  /** Each file's own `actions` say whether it can be deleted. */
  newActions?: boolean;
}

/** What the list allows overrides what the file's own `actions` say. */
export function canDownload({ actions: own }: OrderFile, { actions }: FilePlace) {
  const { is_download, can_download }: FileActions & FileListActions = { ...own, ...actions };
  return is_download ?? can_download ?? true;
}

/** `file` is undefined for one that the server does not have yet. */
export function canDelete(file: OrderFile | undefined, { type, actions, newActions }: FilePlace) {
  const allowed = type === 'pk' || !newActions ? actions?.is_delete : file?.actions?.can_delete;
  return allowed === true;
}
