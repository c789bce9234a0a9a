import { suspendedAccount } from '../http/apiError';
import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import { toShownMessages } from './toShownMessages';
import { Chats } from '.';

const FIRST_PAGE = 30;
const EARLIER_PAGE = 50;

/** A page of the history, newest first: the newest messages, or those before the given one. */
export async function readHistory(chatId: number, user: User, before?: Pick<ChatMessage, 'id'>) {
  const size = before ? EARLIER_PAGE : FIRST_PAGE;
  const anchor = before && { message_id: before.id, direction: 'top' as const };
  // One more than needed, to know whether there are earlier ones.
  const reply = await Chats.getMessages(chatId, size + 1, anchor);
  if (!reply) throw suspendedAccount;
  const objects = Array.isArray(reply) ? reply : reply.objects;
  const messages = toShownMessages(objects.slice(-size), user).reverse();
  return {
    messages,
    hasMoreMessages: objects.length > size,
    firstUnread: messages.findLast(({ is_new, system }) => is_new && !system),
  };
}
