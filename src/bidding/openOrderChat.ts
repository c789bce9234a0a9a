import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';

/** Which chat belongs to an order, if there is one. */
export const chatIdOf = ({ chat_info: chat }: Order) => chat?.chat_id ?? chat?.id;

/** Opens the chat between an order's customer and the writer. */
export function openOrderChat(order: Order) {
  const { id, topic, status, chat_info } = order;
  const chat_id = chatIdOf(order);
  if (!chat_id) return;
  const chat = { ...chat_info, chat_id, order_id: id, topic, order_status: status };
  navigate('Chat', { chat, order_id: id });
}
