import { idFrom } from '@/core/http/idFrom';
import { Badges } from '@/core/live/badges';
import { navigate } from '@/core/navigation';
import { Notifications } from '@/core/notifications';
import type { InAppNotification } from '@/core/records/notification';
import { sendEvent } from '@/core/tracking/sendEvent';
import { playHaptic } from '@/platform/touch/haptics';

/** Marks a notification as read, on the server and in the counters. */
export function markRead({ id }: InAppNotification) {
  playHaptic('light');
  const saving = Notifications.readNotifications([id]);
  Badges.addNotifications(-1);
  sendEvent('notif_read');
  return saving;
}

/** Opens the order that a notification is about, and for a fine the balance on top of it. */
export function openSubject({ params }: InAppNotification) {
  const order = idFrom(params?.order_id);
  if (order) navigate('OrderScreen', { id: order });
  if (params?.fine_amount) navigate('UserBalanceScreen');
}
