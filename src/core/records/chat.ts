import type { OrderState } from './order';

export type ChatType = 'BID' | 'INVITEEXECUTOR' | 'ORDER' | 'APPLICATION';

interface ChatMember {
  id: number;
  /** Path of the picture below the address of stored files. */
  avatar: string | null;
  nickname: string;
  role?: string;
}

/** A chat as lists show it. */
export interface ChatListItem {
  chat_id: number;
  order_id: number;
  chat_type: ChatType;
  order_status: OrderState;
  topic: string | null;
  /** Empty when the newest message only carries files. */
  last_message: string;
  last_message_date: string;
  last_message_user: ChatMember;
  last_message_is_read: boolean;
  last_message_files_num: number;
  new_messages: number;
  avatar: ChatMember[];
  nickname?: string[];
  /** The bid chats of one order, when the row stands for all of them. */
  bids?: (ChatListItem & { id: number })[];
}

/** A chat as orders and bids carry it, with what the stream has told of it since. */
export interface ChatInfo extends Partial<ChatListItem> {
  /** The same number as `chat_id`. */
  id?: number;
  unread_messages?: number;
  is_locked?: boolean;
}
