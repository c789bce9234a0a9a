import type { StreamPayloads } from '@/core/records/frames';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { ChatRow, MessageRow } from '../records/talk';
import { accountById, type World } from '../server/world';
import { sendBadges } from './badges';
import { unreadIn } from './chats';

/** Tells one side of a chat how it stands. */
export function tellChat(world: World, reader: Account, order: OrderRow, chat: ChatRow): void {
  const last = chat.messages.at(-1);
  const sender = last && accountById(world, last.senderId);
  const payload: StreamPayloads['list_of_chat'] = {
    chat_id: chat.id,
    order_id: order.id,
    chat_type: order.contract ? 'ORDER' : 'BID',
    new_messages: unreadIn(chat, reader.user.id),
    is_locked: order.locked,
    ...(sender && {
      last_message: last.text,
      last_message_date: last.date,
      last_message_user: {
        id: sender.user.id,
        nickname: sender.profile.nickname,
        avatar: sender.profile.avatar,
      },
    }),
  };
  world.stream.send(reader.user.id, { stream: 'list_of_chat', payload });
  if (!order.contract) world.stream.send(reader.user.id, { stream: 'chat_bid', payload });
  sendBadges(world, reader);
}

/** Adds a message to a chat; the other side hears of it in all its lists. */
export function say(world: World, chat: ChatRow, sender: Account, text: string): MessageRow {
  const message: MessageRow = {
    id: world.state.newId(),
    senderId: sender.user.id,
    text,
    date: new Date().toISOString(),
    read: false,
  };
  chat.messages.push(message);
  const order = world.state.orders.find(({ id }) => id === chat.orderId);
  const isFromWriter = chat.writerId === sender.user.id;
  const reader = accountById(world, (isFromWriter ? order?.customerId : chat.writerId) ?? 0);
  if (order && reader) tellChat(world, reader, order, chat);
  return message;
}
