import { Auth } from '@/core/auth';
import type { OrderStreamPayload } from '@/core/records/frames';
import { isGateOpen, navigate } from '@/core/navigation';
import type { LocalNotice, TappedNotice } from '@/platform/localNotice';
import { postNotice } from '@/platform/notices';

const TOPIC_LENGTH = 35;

type Id = string | number;

/** Opens what a tapped notice is about, for whoever is signed in. */
export function onNotif({ action, data = {} }: TappedNotice) {
  if (!Auth.currentUserValue || isGateOpen()) return;
  if (action === 'SETTINGS') {
    navigate('NotificationSettings', { tab: 'popup' });
  } else if (data.type === 'order') {
    navigate('OrderScreen', { order: data, status: 'available', id: data.id as Id });
  } else if (data.type === 'chat') {
    navigate('Chats');
  } else if (data.type === 'message') {
    navigate('Chat', { chat: data });
  } else if (data.type === 'popup' && data.order_id) {
    navigate('OrderScreen', {
      order: data.order_id,
      status: 'available',
      id: data.order_id as Id,
    });
  } else if (data.type === 'popup' && (data.amount || data.fine_amount)) {
    navigate('UserBalanceScreen');
  }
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
    if (notice) void postNotice(notice);
  },
};
