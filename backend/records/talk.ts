/** What a customer adds to the description of an order. */
export interface CommentRow {
  id: number;
  orderId: number;
  senderId: number;
  text: string;
  create_date: string;
}

/** What two people say to each other: about an order, or in an interview. */
export interface ChatRow {
  id: number;
  /** None for an interview. */
  orderId: number | null;
  /** The writer, or the applicant. */
  writerId: number;
  messages: MessageRow[];
  /** A moderator has closed or reopened the chat, whatever the order says. */
  moderated?: { isClosed: boolean; date: string };
  /** The state that was last sent to the phones. */
  isClosed: boolean;
}

export interface MessageRow {
  id: number;
  /** None for what the system writes. */
  senderId: number | null;
  /** The id that the sender's phone gave it. */
  frontId?: string;
  text: string;
  date: string;
  /** Who has read it, besides its sender. */
  readBy: number[];
  fileIds?: number[];
  /** The message that this one answers. */
  answers?: number;
  /** Withheld until a moderator has looked at it. */
  hidden?: boolean;
  removed?: boolean;
}

/** What a customer thought of a chat with a writer. */
export interface ChatRate {
  /** Missing for ratings from before the oldest chat in `state.chats`. */
  chatId?: number;
  writerId: number;
  stage: 'bidding' | 'workstream';
  /** From 1 to 5. */
  rate: number;
  reasons: string[];
  comment?: string;
}
