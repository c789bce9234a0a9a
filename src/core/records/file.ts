export interface FileActions {
  can_delete?: boolean;
  can_download?: boolean;
}

/** A stored file, in lists, in chat messages and in the confirmations of uploads. */
export interface OrderFile {
  id: number;
  /** The client's id of the upload that stored it. */
  front_id?: string;
  file_name: string;
  file_size: number;
  file_content_type: string;
  file_type?: 'CUSTOMER_FILE' | 'EXECUTOR_FILE';
  /** The title of the file's type, such as "Final". */
  document_type?: string;
  /** How the review of a document stands: 0 updated, 1 accepted, 2 declined. */
  state?: number;
  /** Removed from its order; it can no longer be downloaded. */
  is_deleted?: boolean;
  /** The user has not seen it yet. */
  new?: boolean;
  file_upload_date: string;
  /** When the other side downloaded it. */
  file_download_date?: string | null;
  /** When a temporary upload expires. */
  expiration_date?: string;
  actions?: FileActions;
}

/** What the user may do with a list of files. */
export interface FileListActions {
  is_upload?: boolean;
  can_upload?: boolean;
  is_delete?: boolean;
  /** Takes precedence over a file's own `can_download`. */
  is_download?: boolean;
}
