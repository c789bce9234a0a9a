import { navigate, type Routes, turnTo } from '../navigation';
import type { PublicProfile } from '../records/account';
import type { OrderBid } from '../records/bid';
import type { Order } from '../records/order';

/** Which chat belongs to an order, if there is one. */
export const chatIdOf = ({ chat_info: chat }: Order) => chat?.chat_id ?? chat?.id;

/** Opens a chat, or goes back to it when it is open below its order. */
export const openChat = (params: Routes['Chat']) =>
  turnTo('Chat', params, ({ chat }) => chat.chat_id === params.chat.chat_id, 'OrderScreen');

/** Opens the chat between an order's customer and the writer. */
export function openOrderChat(order: Order) {
  const { id, topic, status, chat_info } = order;
  const chat_id = chatIdOf(order);
  if (!chat_id) return;
  const chat = { ...chat_info, chat_id, order_id: id, topic, order_status: status };
  openChat({ chat, order_id: id });
}

export const openOrderOfChat = (id: number) =>
  turnTo('OrderScreen', { id }, (open) => open.id === id, 'Chat');

/** Whether a customer can talk with the writer of a bid or an invitation. */
export const hasBidChat = ({ chat_info, is_invitation = false, invite_state }: OrderBid) =>
  Boolean(chat_info) && (is_invitation || invite_state !== 'DECLINE');

/** Opens the chat about a bid or an invitation, where the writer can be hired. */
export function openBidChat(bid: OrderBid, order: Pick<Order, 'id'>, writer: PublicProfile) {
  const { chat_info } = bid;
  if (!chat_info || !hasBidChat(bid)) return;
  const chat = { ...chat_info, chat_id: chat_info.id };
  navigate('Chat', { chat, order_id: order.id, bid, wr: writer, order });
}
