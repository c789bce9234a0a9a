import { useEffect, useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { Badges } from '@/core/live/badges';
import { onStream } from '@/core/live/onStream';
import { Ws } from '@/core/live/socket';
import { SocketStream } from '@/core/live/socketNames';
import { Notifications } from '@/core/notifications';
import type { UserRole } from '@/core/records/user';
import { untilRead } from '@/core/untilRead';
import { whenIdle } from '@/platform/device/whenIdle';
import { addNotifications, orderBadges, type TabBadges } from './TabBadges';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** One notification was read, or with `true` one came. */
    notifBadge: [added?: boolean];
    notifAllBadge: [];
    notificationsCount: [count: number];
  }
}

/** The counters leave the first screen its time, but do not wait longer. */
const PATIENCE = 1000;

const ORDER_STREAMS = [SocketStream.CUSTOMER_BADGES, SocketStream.WRITER_BADGES];

/**
 * The counters of the tab bar: read for a role and after each gap in the stream, and kept between
 * by the stream and the app's events.
 */
export function useTabBadges(role: UserRole) {
  const [badges, setBadges] = useState<TabBadges>({});

  useEffect(() => {
    const isCustomer = role === 'customer';
    const merge = (changes: TabBadges) => setBadges((current) => ({ ...current, ...changes }));
    const count = (change: number) => setBadges((current) => addNotifications(current, change));

    const load = async (isFirst: boolean) => {
      const notifications = await Notifications.countUnread();
      const isApplicant = role === 'applicant';
      // Applicants count from the first frame on, and only what a gap has kept from them is read.
      if (isApplicant && isFirst) return;
      merge({ notifications });
      if (!isApplicant) await Badges.getBadges();
    };
    let stop = () => {};
    const begin = (isFirst: boolean) => {
      stop();
      stop = untilRead(() => load(isFirst));
    };

    const ends = [
      () => stop(),
      whenIdle(() => begin(true), PATIENCE),
      Ws.reopened.subscribe(() => begin(false)),
      onStream(ORDER_STREAMS, ({ orders }) => orders && Badges.orders.next(orders)),
      onStream(SocketStream.CHAT_BADGES, ({ chats }) => Badges.chats.next(chats ?? {})),
      Badges.orders.subscribe((orders) => merge(orderBadges(orders, isCustomer))),
      Badges.chats.subscribe((chats) => merge({ chats: chats.total_chats_with_new_messages })),
      onStream(SocketStream.IN_APP, (payload) => count([payload].flat().length)),
      appEvents.on('notifBadge', (added) => count(added ? 1 : -1)),
      appEvents.on('notifAllBadge', () => merge({ notifications: undefined })),
      appEvents.on('notificationsCount', (notifications) => merge({ notifications })),
    ];
    return () => ends.forEach((end) => end());
  }, [role]);

  return badges;
}
