import type { ChatBadges } from '@/core/records/badges';
import type { ChatInfo } from '@/core/records/chat';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { ChatRow } from '../records/talk';
import type { World } from '../server/world';

const ACTIVE = ['BIDDING', 'IN_PROGRESS'];

/** Messages that the other side has written and the person has not read. */
export const unreadIn = ({ messages }: ChatRow, userId: number): number =>
  messages.filter(({ senderId, read }) => senderId !== userId && !read).length;

/** The chat of an order with one writer; it begins with the first bid or invitation. */
export function openChat({ state }: World, orderId: number, writerId: number): ChatRow {
  const known = state.chats.find((chat) => chat.orderId === orderId && chat.writerId === writerId);
  if (known) return known;
  const chat: ChatRow = { id: state.newId(), orderId, writerId, messages: [] };
  state.chats.push(chat);
  return chat;
}

export const chatInfo = (chat: ChatRow, userId: number, { locked }: OrderRow): ChatInfo & { id: number } => ({
  id: chat.id,
  chat_id: chat.id,
  unread_messages: unreadIn(chat, userId),
  is_locked: locked,
});

/** The chat that a person opens from the order itself: with the hired writer, or his own. */
export function chatOf({ state }: World, { user }: Account, { id, contract }: OrderRow) {
  const writerId = user.role === 'customer' ? contract?.writerId : user.id;
  return state.chats.find((chat) => chat.orderId === id && chat.writerId === writerId);
}

export function unreadChats({ state }: World, { user }: Account): ChatBadges {
  const orders = new Map(state.orders.map((row) => [row.id, row]));
  const unread = state.chats
    .map((chat) => ({ chat, order: orders.get(chat.orderId) }))
    .filter(
      ({ chat, order }) =>
        [order?.customerId, chat.writerId].includes(user.id) && unreadIn(chat, user.id) > 0,
    );
  const active = unread.filter(({ order }) => order && ACTIVE.includes(order.status)).length;
  return {
    total_chats_with_new_messages: unread.length,
    active_chats_with_new_messages: active,
    inactive_chats_with_new_messages: unread.length - active,
  };
}
