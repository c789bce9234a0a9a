import { useEffect, useEffectEvent } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { onStream } from '@/core/live/onStream';
import type { OrderStreamPayload, StreamPayloads } from '@/core/records/frames';
import type { Order } from '@/core/records/order';
import { removeNotices } from '@/platform/notices';
import { useLive } from '@/ui/reading/useLive';
import { useRecord } from '@/ui/reading/useRecord';
import { Orders } from '../Orders';

const followOrder = (listener: (payload: OrderStreamPayload) => void) =>
  onStream('order', listener);
const followChats = (listener: (payload: StreamPayloads['list_of_chat']) => void) =>
  onStream('list_of_chat', listener);
const followChanges = (listener: (fields: Partial<Order>) => void) =>
  appEvents.on('handleChanges', listener);

/** Reads an order and keeps it as the server has it; `wasRead` gets each reply. */
export function useOpenOrder(id: number, wasRead: (order: Order) => void) {
  const read = async () => {
    const reply = await Orders.getOrder(id);
    if (reply) wasRead(reply);
    return reply;
  };
  const order = useRecord<Order>(read, { isPartial: true, reloadOn: ['updateOrder'] });

  /** Fails for an order that has no single chat. */
  const readChat = useEffectEvent(async () => {
    const chat = await Orders.getOrderChat(id).catch(() => undefined);
    if (chat) order.change({ chat_info: { ...chat, chat_id: chat.id } });
  });
  const { record } = order;
  useEffect(() => {
    if (record && !record.chat_info) void readChat();
  }, [record]);

  useEffect(() => {
    removeNotices(`order${id}`).catch((failure: unknown) => console.log('Notices', failure));
  }, [id]);

  useLive(followChanges, order.change);
  useLive(followOrder, ({ type, event, object }) => {
    if (type === 'order' && event === 'new' && object?.id === id) void order.load();
  });
  useLive(followChats, (chat) => {
    if (chat.order_id !== id) return;
    const { chat_id, new_messages } = chat;
    order.change({ chat_info: { ...chat, id: chat_id, unread_messages: new_messages } });
  });

  return order;
}
