import { logged } from '@/core/log';
import type { OrderStreamPayload } from '@/core/records/frames';
import type { LocalNotice, TappedNotice } from '@/platform/notices/localNotice';
import { postNotice } from '@/platform/notices/notices';
import { type Destination, openDestination } from '../links/openDestination';

const TOPIC_LENGTH = 35;

function destinationOf({ action, data = {} }: TappedNotice): Destination | undefined {
  if (action === 'SETTINGS') return { to: 'noticeSettings' };
  switch (data.type) {
    case 'order':
      return { to: 'order', id: data.id, isOffer: true };
    case 'chat':
      return { to: 'chats' };
    case 'message':
      return { to: 'chat', id: data.chat_id ?? data.id, orderId: data.order_id };
    case 'popup':
      if (data.order_id) return { to: 'order', id: data.order_id, isOffer: true };
      return data.amount || data.fine_amount ? { to: 'balance' } : undefined;
  }
}

/** Opens what a tapped notice is about. */
export function openTappedNotice(notice: TappedNotice) {
  const destination = destinationOf(notice);
  if (destination) openDestination(destination);
}

/** The notice of an invitation; none without an order to open. */
export function inviteNotice({ object }: OrderStreamPayload): LocalNotice | undefined {
  if (!object?.id) return undefined;
  const { id } = object;
  const topic = object.topic ?? '';
  const shortTopic = topic.slice(0, TOPIC_LENGTH) + (topic.length > TOPIC_LENGTH ? '...' : '');
  return {
    title: `Invite to Order #${id}`,
    text: `Customer invited you to the order: #${id}-${shortTopic}`,
    subText: 'Invite',
    group: `order${id}`,
    data: { ...object, type: 'order' },
  };
}

/** Posts notices on the phone itself. */
export const NotificationsHandler = {
  handleInviteMessage(payload: OrderStreamPayload) {
    const notice = inviteNotice(payload);
    if (!notice) return;
    // An iPhone refuses it where the user allows no notices.
    postNotice(notice).catch(logged('Show a notice'));
  },
};
