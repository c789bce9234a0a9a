/** What one user has done with an order, which no other user sees. */
export interface OrderMark {
  userId: number;
  orderId: number;
  /** When the user last opened the order, and its comments. */
  seen?: string;
  commentsSeen?: string;
  /** Writers only. */
  saved?: boolean;
  hidden?: boolean;
  spam?: { reason: number; text: string };
  /** Staff found that it is no spam. */
  spamCleared?: boolean;
}
