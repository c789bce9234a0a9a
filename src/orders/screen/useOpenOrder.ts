import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { appEvents } from '@/core/live/appEvents';
import { BID_CHATS } from '@/core/live/socketNames';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useFrames } from '@/core/live/useFrames';
import { useSubscription } from '@/core/live/useSubscription';
import { logged } from '@/core/log';
import { Orders } from '@/core/orders';
import { inviteWriters } from '@/core/orders/draft/writersOfDraft';
import type { Order } from '@/core/records/order';
import { removeNotices } from '@/platform/notices/notices';
import { useRecord } from '@/ui/reading/useRecord';
import { useChangeEffect } from '@/ui/useChangeEffect';

/** Events: the order has changed, the writer is invited to it, or it is no longer offered. */
const RELOADS: unknown[] = ['new', 'invite', 'canceled'];

const followChanges = (listener: (fields: Partial<Order> & Pick<Order, 'id'>) => void) =>
  appEvents.on('handleChanges', listener);

/** Reads an order and keeps it as the server has it; `wasRead` gets each reply. */
export function useOpenOrder(id: number, wasRead: (order: Order) => void) {
  const { isCustomer } = useUser();
  const [latest, setLatest] = useState<Order>();
  const read = async () => {
    const reply = await Orders.getOrder(id);
    if (reply) {
      wasRead(reply);
      appEvents.emit('orderSeen', reply);
      if (isCustomer && reply.status === 'BIDDING') void inviteWriters(id);
    }
    setLatest(reply);
    return reply;
  };
  const order = useRecord<Order>(read, { keeps: ['chat_info'] });
  // The user may have read the new comments or files on the screen that covered this one.
  const { new_comments, new_customer_files } = order.record ?? {};
  const isFocused = useIsFocused();
  useChangeEffect(() => {
    if (isFocused && (new_comments || new_customer_files)) void order.load();
  }, [isFocused]);
  const [isOutdated, setOutdated] = useState(false);
  const renew = async () => {
    setOutdated(true);
    await order.load();
    setOutdated(false);
  };
  useAppEvents(['updateOrder'], renew, 0, id);

  /** The request fails for an order without a chat of its own. */
  const readChat = useEffectEvent(async () => {
    if (order.record?.chat_info) return;
    const chat = await Orders.getOrderChat(id).catch(() => undefined);
    if (chat) order.change({ chat_info: { ...chat, chat_id: chat.id } });
  });
  useEffect(() => {
    if (latest && !latest.chat_info) void readChat();
  }, [latest]);

  useEffect(() => {
    removeNotices(`order${id}`).catch(logged('Remove the notices of an order'));
  }, [id]);

  useSubscription(followChanges, (fields) => {
    // Another order may be open below this one.
    if (fields.id === id) order.change(fields);
  });
  useFrames('order', ({ type, event, object }) => {
    if (type === 'order' && RELOADS.includes(event) && object?.id === id) void order.load();
  });
  // The customer may have answered the writer's bid. A customer's own list of bids follows the
  // stream by itself.
  useFrames('bid', ({ object }) => {
    if (!isCustomer && object?.order_id === id) void order.load();
  });
  useFrames('list_of_chat', (chat) => {
    // A customer also talks with those who only bid: the order's chat is the one with its writer.
    const isAboutBid = isCustomer && BID_CHATS.includes(chat.chat_type);
    if (chat.order_id !== id || isAboutBid) return;
    const { chat_id, new_messages } = chat;
    order.change({ chat_info: { ...chat, id: chat_id, unread_messages: new_messages } });
  });

  return {
    ...order,
    /** The user has just changed the order, and the new state is not read yet. */
    isOutdated,
  };
}
