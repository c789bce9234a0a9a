import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import { toShownMessages } from './toShownMessages';
import { Chats } from '.';

/** The server is known to send so many at once. */
const MOST_AT_ONCE = 100;

/** The newest messages of a chat, or those before the given one, newest first. */
export async function readHistory(
  chatId: number,
  user: User,
  size: number,
  before?: Pick<ChatMessage, 'id'>,
) {
  let read: ChatMessage[] = [];
  let hasMoreMessages = true;
  while (hasMoreMessages && read.length < size) {
    const oldest = read[0] ?? before;
    const anchor = oldest && { message_id: oldest.id, direction: 'top' as const };
    // One more than needed, to know whether there are earlier ones.
    const limit = Math.min(size - read.length + 1, MOST_AT_ONCE);
    const reply = await Chats.getMessages(chatId, limit, anchor);
    const page = Array.isArray(reply) ? reply : reply.objects;
    hasMoreMessages = page.length >= limit;
    read = [...page.slice(1 - limit), ...read];
  }
  const messages = toShownMessages(read, user).reverse();
  return {
    messages,
    hasMoreMessages,
    firstUnread: messages.findLast(({ is_new, system }) => is_new && !system),
  };
}
