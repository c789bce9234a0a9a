import { useEffect, useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { Badges } from '@/core/live/badges';
import { onStream } from '@/core/live/onStream';
import { Profile } from '@/core/profile';
import type { BadgeCounts } from '@/core/records/badges';
import type { UserRole } from '@/core/records/user';
import { SocketStream } from '@/core/live/socketNames';
import { addNotifications, orderBadges, type TabBadges } from './TabBadges';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** One notification was read, or with `true` one came. */
    notifBadge: [added?: boolean];
    notifAllBadge: [];
    notificationsCount: [count: number];
  }
}

const ORDER_STREAMS = [SocketStream.CUSTOMER_BADGES, SocketStream.WRITER_BADGES];

/** The counters of the tab bar: read once for a role, then kept by the stream and the app's events. */
export function useTabBadges(role: UserRole) {
  const [badges, setBadges] = useState<TabBadges>({});

  useEffect(() => {
    const isCustomer = role === 'customer';
    const merge = (changes: TabBadges) => setBadges((current) => ({ ...current, ...changes }));
    const count = (change: number) => setBadges((current) => addNotifications(current, change));

    const load = async () => {
      await Profile.getUserBlock();
      if (role === 'applicant') return;
      const counts = await Badges.getBadges();
      if (!counts) return;
      const notifications = Profile.currentUserBlock?.notifications;
      merge({
        ...orderBadges(counts.orders, isCustomer),
        chats: counts.chats.total_chats_with_new_messages,
        ...(notifications && { notifications }),
      });
    };
    load().catch((failure: unknown) => console.log('Badges err', failure));

    const ends = [
      onStream<Partial<BadgeCounts>>(ORDER_STREAMS, ({ orders }) => {
        if (orders) merge(orderBadges(orders, isCustomer));
      }),
      onStream<Partial<BadgeCounts>>(SocketStream.CHAT_BADGES, ({ chats }) =>
        merge({ chats: chats?.total_chats_with_new_messages }),
      ),
      onStream(SocketStream.IN_APP, () => count(1)),
      appEvents.on('notifBadge', (added) => count(added ? 1 : -1)),
      appEvents.on('notifAllBadge', () => merge({ notifications: undefined })),
      appEvents.on('notificationsCount', (notifications) => merge({ notifications })),
    ];
    return () => ends.forEach((end) => end());
  }, [role]);

  return badges;
}
