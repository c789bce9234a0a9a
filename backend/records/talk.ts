/** What a customer adds to the description of an order. */
export interface CommentRow {
  id: number;
  orderId: number;
  senderId: number;
  text: string;
  create_date: string;
}

/** What a customer and a writer say to each other about an order. */
export interface ChatRow {
  id: number;
  orderId: number;
  writerId: number;
  messages: MessageRow[];
}

export interface MessageRow {
  id: number;
  senderId: number;
  text: string;
  date: string;
  /** The other side has read it. */
  read: boolean;
}

/** What a customer thought of a chat with a writer. */
export interface ChatRate {
  writerId: number;
  stage: 'bidding' | 'workstream';
  /** From 1 to 5. */
  rate: number;
  reasons: string[];
}
