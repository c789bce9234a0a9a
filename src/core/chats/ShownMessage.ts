import type { ChatMessage, QuotedMessage } from '../records/chat';
import type { OrderFile } from '../records/file';

export interface ShownAuthor {
  _id: string | number;
  name: string;
  role?: string;
  /** Path of the picture below the address of stored files. */
  avatar?: string | null;
}

/** A message as the screens draw it. */
export interface ShownMessage extends Partial<
  Pick<ChatMessage, 'id' | 'front_id' | 'hidden' | 'removed' | 'info'>
> {
  /** Its key in the list. An own message keeps the id that it got before the server knew it. */
  _id: string | number;
  text: string;
  createdAt: string;
  /** Absent for messages of the system. */
  user?: ShownAuthor;
  system?: boolean;
  sent?: boolean;
  /** Somebody else has read it. */
  received?: boolean;
  /** The user has not read it. */
  is_new?: boolean;
  /** Sent from here, and not yet confirmed by the server. */
  is_pending?: boolean;
  /** It has been unconfirmed for so long that the user is asked what to do. */
  showError?: boolean;
  isHighlighted?: boolean;
  files?: readonly OrderFile[];
  replyMessage?: ShownQuote;
}

/** The server has it, and has given it a number. */
export const isStored = (message: ShownMessage): message is ShownMessage & { id: number } =>
  message.id !== undefined;

/** Whether a message of the server is the one that is held. */
export const isSameMessage = (
  held: ShownMessage,
  { id, front_id }: Pick<ChatMessage, 'id' | 'front_id'>,
) => held.id === id || held._id === front_id;

/** The message that another one answers. */
export type ShownQuote = Pick<QuotedMessage, 'text' | 'hidden' | 'removed'> & {
  /** The server's id. */
  id?: number;
  user?: Partial<ShownAuthor>;
  files?: readonly OrderFile[];
};
