import type { ChatListItem } from '../records/chat';

type Row = Pick<ChatListItem, 'bids' | 'chat_id' | 'order_id'>;

/** Names a row of the lists. One with `bids` stands for all chats about the bids on an order. */
export const chatKey = ({ bids, chat_id, order_id }: Row) =>
  bids ? `bids on ${order_id}` : chat_id;
