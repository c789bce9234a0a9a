import type { StreamPayloads } from '@/core/records/frames';
import type { Account } from '../records/account';
import type { ChatRow, MessageRow } from '../records/talk';
import { accountById, type World } from '../server/world';
import { sendBadges } from './badges';
import { unreadIn } from './chats';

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
  if (!order || !reader) return message;
  const { nickname, avatar } = sender.profile;
  const payload: StreamPayloads['list_of_chat'] = {
    chat_id: chat.id,
    order_id: order.id,
    chat_type: order.contract ? 'ORDER' : 'BID',
    new_messages: unreadIn(chat, reader.user.id),
    is_locked: order.locked,
    last_message: text,
    last_message_date: message.date,
    last_message_user: { id: sender.user.id, nickname, avatar },
  };
  world.stream.send(reader.user.id, { stream: 'list_of_chat', payload });
  if (!order.contract) world.stream.send(reader.user.id, { stream: 'chat_bid', payload });
  sendBadges(world, reader);
  return message;
}
