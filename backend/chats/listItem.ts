import type { ChatListItem } from '@/core/records/chat';
import type { Account } from '../records/account';
import type { ChatRow, MessageRow } from '../records/talk';
import { accountById, type World } from '../server/world';
import { isClosed, typeOf, unreadChats, unreadIn } from './chats';
import { memberIds, memberOf, orderOf } from './members';

/** Lists must not show a hidden or removed text either. */
function textOf({ text, removed, hidden }: MessageRow) {
  if (removed) return 'This message was removed';
  return hidden ? 'This message was hidden' : text.trim();
}

/** What changes in a row of the list while people talk. */
function talkOf(world: World, { user }: Account, chat: ChatRow) {
  const last = chat.messages.at(-1);
  const [one, other] = memberIds(world, chat);
  const otherId = user.id === one ? other : one;
  return {
    new_messages: unreadIn(chat, user.id),
    ...(last && {
      last_message: textOf(last),
      last_message_date: last.date,
      last_message_user: memberOf(world, last.senderId),
      last_message_is_read: last.readBy.includes(last.senderId === user.id ? otherId : user.id),
      last_message_files_num: last.fileIds?.length ?? 0,
    }),
  };
}

/** A chat in the list of one of its members. */
export function chatRowFor(world: World, person: Account, chat: ChatRow) {
  const order = orderOf(world, chat);
  const [one, other] = memberIds(world, chat);
  const { is_online: _isOnline, ...partner } = memberOf(
    world,
    person.user.id === one ? other : one,
  );
  return {
    id: chat.id,
    chat_id: chat.id,
    order_id: chat.orderId,
    chat_type: typeOf(world, chat),
    order_status: order?.status,
    topic: order ? order.topic : 'Interview',
    avatar: [partner],
    nickname: [partner.nickname],
    ...talkOf(world, person, chat),
  } as ChatListItem & { id: number };
}

/** Tells the members how the chat stands, for their lists and badges. */
export function tellLists(world: World, chat: ChatRow): void {
  for (const id of memberIds(world, chat)) {
    const person = accountById(world, id);
    if (!person) continue;
    const payload = { ...chatRowFor(world, person, chat), is_locked: isClosed(world, chat) };
    world.stream.send(id, { stream: 'list_of_chat', payload });
    if (payload.chat_type === 'BID' || payload.chat_type === 'INVITEEXECUTOR') {
      world.stream.send(id, { stream: 'chat_bid', payload });
    }
    const chats = unreadChats(world, person);
    world.stream.send(id, { stream: 'chat_badges', payload: { chats } });
  }
}
