import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { InfiniteList, type PagedReply } from '../lists/infiniteList';
import type { ChatFeedback, ChatListItem, ChatMessage, CrmChat } from '../records/chat';
import { messageDate, newMessageDate } from './chatDates';
import { chatKey } from './chatKey';

/** Selects the messages before the one with the id `message_id`. */
interface Anchor {
  message_id?: number;
  direction?: 'top';
}

/** The REST requests for chats. Live messages use the socket of an open chat. */
export const Chats = {
  messageDate,
  newMessageDate,

  getListChats: (is_active = true) =>
    new InfiniteList<ChatListItem>('/chat/', { is_active }, { keyOf: chatKey }),

  getChat: async (id: number) => HttpClient.get<CrmChat>(path`/crm_chat/${id}/`),

  /** A page of the history, oldest first: the newest messages, or those before the anchor. */
  getMessages: async (id: number, limit = 100, { message_id, direction }: Anchor = {}) =>
    HttpClient.get<PagedReply<ChatMessage>>(path`/crm_chat/${id}/messages/`, {
      limit,
      message_id,
      direction,
      include_message: false,
    }),

  /** The message with that client id, if the server has received it. */
  getMessageStatus: async (id: number, frontId: string) =>
    HttpClient.get<ChatMessage>(path`/crm_chat/${id}/messages/${frontId}/`),

  setChatRate: async (id: number, { rate, reasons, comment }: ChatFeedback) =>
    HttpClient.put(path`/crm_chat/${id}/rates/`, {
      rate: rate || undefined,
      reasons,
      comment: comment || undefined,
    }),
};
