import type { ChatTypes } from '../live/socketNames';
import type { OrderFile } from './file';
import type { OrderState } from './orderState';

export type ChatType = (typeof ChatTypes)[keyof typeof ChatTypes];

export interface ChatMember {
  id: number;
  /** Path of the picture below the address of stored files. */
  avatar: string | null;
  nickname: string;
  role?: string;
}

/** A chat as lists show it. */
export interface ChatListItem {
  chat_id: number;
  /** None for an interview. */
  order_id: number | null;
  chat_type: ChatType;
  order_status: OrderState;
  topic: string | null;
  /** Empty when the newest message only carries files. */
  last_message: string;
  last_message_date: string;
  /** None before the first message. */
  last_message_user?: ChatMember | null;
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

/** A chat as GET "/crm_chat/{id}/" returns it. */
export interface CrmChat {
  id: number;
  /** An interview belongs to no order. */
  order_id?: number | null;
  /** "CLOSED", or anything else for an open chat. */
  status: string;
  /** The last change; of a closed chat, when it was closed. */
  modify_date: string;
  /** The order has files that can be attached again. */
  order_file_exists?: boolean;
  files_config?: { can_upload_file: boolean; max_files_number_in_message: number };
  members?: CrmMember[];
  user_rate_info?: ChatRateInfo;
}

export interface CrmMember extends ChatMember {
  /** Such as "Writer" or "Admin". */
  role: string;
  is_online?: boolean;
}

/** How the signed-in customer has rated the chat. */
export interface ChatRateInfo {
  /** From 1 to 5. */
  rate?: number | null;
  can_update_rate?: boolean;
  /** The reasons to choose from, by the rate as text. */
  allowed_reasons?: Record<string, RateReason[]>;
}

export interface RateReason {
  code: string;
  description: string;
}

export interface ChatFeedback {
  rate: number;
  /** The `code` of each chosen reason. */
  reasons?: string[];
  comment?: string;
}

/** A message as the server sends it, in pages of history and on the chat's socket. */
export interface ChatMessage {
  id: number;
  /** The id that the sending phone gave it. */
  front_id?: string | null;
  /** May be null when the message only carries files. */
  text: string | null;
  theme: string;
  create_date: string;
  /** The role "System" marks what the server writes itself. */
  user: ChatMember;
  /** One for each reader. */
  info: MessageReceipt[];
  files?: OrderFile[] | null;
  /** It waits for a moderator's review. */
  hidden?: boolean;
  removed?: { by_admin?: boolean } | null;
  reply_message?: QuotedMessage | null;
  /** An earlier message, sent again because something about it has changed. */
  message_changed?: boolean;
}

export interface MessageReceipt {
  status: 'DELIVERED' | 'READ';
  /** None once the account is deleted. */
  reader: { id: number } | null;
}

/** What a message keeps of the one that it answers. */
export type QuotedMessage = Pick<
  ChatMessage,
  'id' | 'text' | 'user' | 'files' | 'hidden' | 'removed'
>;
