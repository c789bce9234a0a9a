import type { OrderState } from '@/core/records/orderState';
import type { OrderRow } from '../records/order';
import type { ChatRow, MessageRow } from '../records/talk';
import type { World } from '../server/world';
import { isClosed } from './chats';
import { tellLists } from './listItem';
import { messageFor } from './messageView';

export type Said = Pick<MessageRow, 'senderId' | 'text'> &
  Partial<Pick<MessageRow, 'frontId' | 'fileIds' | 'answers'>>;

/** Adds a message to a chat; everybody concerned hears of it, in the chat and in all lists. */
export function say(world: World, chat: ChatRow, said: Said): MessageRow {
  const id = world.state.newId();
  const message: MessageRow = { ...said, id, date: new Date().toISOString(), readBy: [] };
  chat.messages.push(message);
  world.chatSockets.tell(chat.id, (userId) => messageFor(world, userId, chat, message));
  tellLists(world, chat);
  return message;
}

/** Somebody has seen everything up to a message. */
export function readUpTo(world: World, chat: ChatRow, readerId: number, messageId: number): void {
  const read = chat.messages.filter(
    ({ id, senderId, readBy }) =>
      id <= messageId && senderId !== readerId && !readBy.includes(readerId),
  );
  if (read.length === 0) return;
  for (const message of read) message.readBy.push(readerId);
  world.chatSockets.tell(chat.id, (userId) =>
    read.map((message) => messageFor(world, userId, chat, message)),
  );
  tellLists(world, chat);
}

export function showTyping(world: World, chat: ChatRow, nickname: string): void {
  world.chatSockets.tell(chat.id, () => ({ command: 'typing', chat: chat.id, nickname }));
}

/** What a moderator decides about a message. */
export function moderate(
  world: World,
  chat: ChatRow,
  message: MessageRow,
  change: Pick<MessageRow, 'hidden' | 'removed'>,
): void {
  Object.assign(message, change);
  world.chatSockets.tell(chat.id, (userId) => ({
    ...messageFor(world, userId, chat, message),
    message_changed: true,
  }));
  tellLists(world, chat);
}

/** Informs the members if the chat has been closed or reopened since the last time. */
function tellLock(world: World, chat: ChatRow): void {
  const isNow = isClosed(world, chat);
  if (chat.isClosed === isNow) return;
  chat.isClosed = isNow;
  world.chatSockets.tell(chat.id, () => (isNow ? { lock: true } : { unlock: true }));
  tellLists(world, chat);
}

/** A moderator closes or reopens a chat. */
export function moderateLock(world: World, chat: ChatRow, closed: boolean): void {
  chat.moderated = { isClosed: closed, date: new Date().toISOString() };
  tellLock(world, chat);
}

const ENDS: Partial<Record<OrderState, string>> = {
  COMPLETED: 'The order was completed',
  CANCELED: 'The order was canceled',
};

/** Closes the chats of an order that has ended, and those with writers who were not hired. */
export function followOrder(world: World, { id, status }: OrderRow): void {
  for (const chat of world.state.chats.filter(({ orderId }) => orderId === id)) {
    const end = ENDS[status];
    const isNews = !chat.isClosed && isClosed(world, chat) && chat.messages.length > 0;
    if (end && isNews) say(world, chat, { senderId: null, text: end });
    tellLock(world, chat);
  }
}
