import type { OrderFile } from '@/core/records/file';
import type { ListedFile } from '@/core/files/listedFile';

export interface ShownAuthor {
  _id: string | number;
  name: string;
  role?: string;
  /** Path of the picture below the address of stored files. */
  avatar?: string | null;
}

export interface QuotedMessage {
  id?: number;
  text: string;
  user?: Partial<ShownAuthor>;
  files?: OrderFile[];
  hidden?: boolean;
}

/** A message as the screens draw it. */
export interface ShownMessage {
  /** Its place in the list: the server's id, or the client's for a message sent from here. */
  _id: string | number;
  id?: number;
  text: string;
  createdAt: string | Date;
  /** None for what the system writes. */
  user?: ShownAuthor;
  system?: boolean;
  sent?: boolean;
  received?: boolean;
  is_new?: boolean;
  is_pending?: boolean;
  showError?: boolean;
  isHighlighted?: boolean;
  hidden?: boolean;
  removed?: { by_admin?: boolean } | null;
  files?: ListedFile[] | null;
  replyMessage?: QuotedMessage | null;
}
