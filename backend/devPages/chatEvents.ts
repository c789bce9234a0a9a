import { chatsOf, isClosed } from '../chats/chats';
import { memberIds, memberOf } from '../chats/members';
import { moderate, moderateLock, readUpTo, say, showTyping } from '../chats/messages';
import type { Account } from '../records/account';
import type { ChatRow } from '../records/talk';
import type { World } from '../server/world';

type Happen = (world: World, chat: ChatRow, partnerId: number) => void;

/** The chat that the user has on the screen, or one of their others. */
function chatFor(world: World, account: Account, orderId?: number): ChatRow | undefined {
  const own = chatsOf(world, account).filter((chat) => !orderId || chat.orderId === orderId);
  const { id } = account.user;
  const isRead = ({ messages }: ChatRow) =>
    messages.every(({ senderId, readBy }) => senderId === id || readBy.includes(id));
  const talking = own.filter((chat) => !isClosed(world, chat));
  return (
    own.find((chat) => chat.id === world.chatSockets.openChatOf(id)) ??
    talking.find(isRead) ??
    talking[0]
  );
}

const event = (title: string, happen: Happen) => ({
  title,
  ofOrder: true as const,
  happen(world: World, account: Account, orderId?: number) {
    const chat = chatFor(world, account, orderId);
    const partnerId = chat && memberIds(world, chat).find((id) => id !== account.user.id);
    if (chat && partnerId) happen(world, chat, partnerId);
  },
});

const lastOf = ({ messages }: ChatRow) => messages.findLast(({ senderId }) => senderId !== null);

/** What the other side of a chat does, and a moderator. */
export const chatEvents = {
  message: event('New chat message', (world, chat, partnerId) => {
    say(world, chat, { senderId: partnerId, text: 'Do you have a minute?' });
  }),
  chatTyping: event('Chat: the other side types', (world, chat, partnerId) =>
    showTyping(world, chat, memberOf(world, partnerId).nickname),
  ),
  chatRead: event('Chat: the other side reads', (world, chat, partnerId) =>
    readUpTo(world, chat, partnerId, lastOf(chat)?.id ?? 0),
  ),
  chatHide: event('Chat: a moderator hides the last message, or shows it', (world, chat) => {
    const last = lastOf(chat);
    if (last) moderate(world, chat, last, { hidden: !last.hidden });
  }),
  chatRemove: event('Chat: a moderator removes the last message', (world, chat) => {
    const last = lastOf(chat);
    if (last) moderate(world, chat, last, { removed: true });
  }),
  chatLock: event('Chat: a moderator closes or reopens it', (world, chat) =>
    moderateLock(world, chat, !isClosed(world, chat)),
  ),
};
