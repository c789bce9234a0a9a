import type { ChatBadges } from '@/core/records/badges';
import type { ChatInfo, ChatType } from '@/core/records/chat';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { ChatRow } from '../records/talk';
import type { World } from '../server/world';
import { memberIds, orderOf } from './members';

export const ACTIVE = ['BIDDING', 'IN_PROGRESS'];

/** Messages that somebody else has written and the person has not read. */
export const unreadIn = ({ messages }: ChatRow, userId: number): number =>
  messages.filter(({ senderId, readBy }) => senderId !== userId && !readBy.includes(userId)).length;

/** A chat closes with its order, or when another writer is hired. */
export function isClosed(world: Pick<World, 'state'>, chat: ChatRow): boolean {
  if (chat.moderated) return chat.moderated.isClosed;
  const order = orderOf(world, chat);
  if (!order) return false;
  const isTaken = order.contract !== null && order.contract.writerId !== chat.writerId;
  return order.locked || isTaken || !ACTIVE.includes(order.status);
}

export function typeOf({ state }: World, { orderId, writerId }: ChatRow): ChatType {
  const order = state.orders.find(({ id }) => id === orderId);
  if (!order) return 'APPLICATION';
  if (order.contract?.writerId === writerId) return 'ORDER';
  const hasBid = state.bids.some((bid) => bid.order_id === orderId && bid.writerId === writerId);
  return hasBid ? 'BID' : 'INVITEEXECUTOR';
}

/** The chat of an order with one writer; it begins with the first bid or invitation. */
export function openChat(
  { state }: Pick<World, 'state'>,
  orderId: number,
  writerId: number,
): ChatRow {
  const known = state.chats.find((chat) => chat.orderId === orderId && chat.writerId === writerId);
  if (known) return known;
  const chat: ChatRow = { id: state.newId(), orderId, writerId, messages: [], isClosed: false };
  state.chats.push(chat);
  return chat;
}

export const chatInfo = (
  chat: ChatRow,
  userId: number,
  { locked }: OrderRow,
): ChatInfo & { id: number } => ({
  id: chat.id,
  chat_id: chat.id,
  unread_messages: unreadIn(chat, userId),
  is_locked: locked,
});

/** The chat that opens from an order: the customer's with the hired writer, or the writer's own. */
export function chatOf({ state }: World, { user }: Account, { id, contract }: OrderRow) {
  const writerId = user.role === 'customer' ? contract?.writerId : user.id;
  return state.chats.find((chat) => chat.orderId === id && chat.writerId === writerId);
}

export const chatsOf = (world: World, { user }: Account): ChatRow[] =>
  world.state.chats.filter((chat) => memberIds(world, chat).includes(user.id));

export function unreadChats(world: World, person: Account): ChatBadges {
  const unread = chatsOf(world, person).filter((chat) => unreadIn(chat, person.user.id) > 0);
  const closed = unread.filter((chat) => isClosed(world, chat)).length;
  return {
    total_chats_with_new_messages: unread.length,
    active_chats_with_new_messages: unread.length - closed,
    inactive_chats_with_new_messages: closed,
  };
}
