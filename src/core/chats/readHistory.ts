import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import { toShownMessages } from './toShownMessages';
import { Chats } from '.';

/** The most messages that the server is known to send at once. */
const MOST_AT_ONCE = 100;

interface Stretch {
  /** Reads at least this many messages. */
  size: number;
  /** Only messages before this one; without it, the newest. */
  before?: Pick<ChatMessage, 'id'>;
  /** Reads back to this message, however many that are. */
  backTo?: Pick<ChatMessage, 'id'>;
}

/** A stretch of a chat's history, newest first. */
export async function readHistory(
  chatId: number,
  user: User,
  { size, before, backTo = { id: Infinity } }: Stretch,
) {
  // One more than needed, to know whether there are earlier ones.
  const limit = Math.min(size + 1, MOST_AT_ONCE);
  let read: ChatMessage[] = [];
  let hasMoreMessages = true;
  while (hasMoreMessages && (read.length < size || (read[0]?.id ?? 0) > backTo.id)) {
    const oldest = read[0] ?? before;
    const anchor = oldest && { message_id: oldest.id, direction: 'top' as const };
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
