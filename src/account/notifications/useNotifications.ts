import { useEffect, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { later } from '@/core/later';
import { Badges } from '@/core/live/badges';
import { useSubscription } from '@/core/live/useSubscription';
import { logged } from '@/core/log';
import { Notifications } from '@/core/notifications';
import { Profile } from '@/core/profile';
import type { InAppNotification } from '@/core/records/notification';
import { makeChange } from '@/core/saving/makeChange';
import { sendEvent } from '@/core/tracking/sendEvent';
import { usePagedList } from '@/ui/lists/usePagedList';
import { markRead, openSubject } from './readNotification';

/** How long a notification still looks new after it was pressed. */
const FADE_MS = 1000;

/** The user's notifications and how many of them are unread. */
export function useNotifications() {
  const [unread, setUnread] = useState(() => Badges.notifications.value);
  const count = () =>
    Profile.getUserBlock().then(
      () => setUnread(Badges.notifications.value),
      logged('Count notifications'),
    );
  const list = usePagedList(() => Notifications.getNotifications(), {
    isLive: true,
    // Right after the start of the app, the count is unknown. It is read before the rows, so that
    // the header does not push them down later.
    async startWith() {
      if (!Profile.currentUserBlock) await count();
      return undefined;
    },
  });
  const { pager, version } = list;
  const [isRenewing, setRenewing] = useState(false);
  /** Ids of notifications that were marked as read, though the list may still show them as new. */
  const [marked] = useState(() => new Set<number>());

  // The header takes a new count only when the list is read, so that no row moves under the finger.
  useEffect(() => {
    if (version > 0) void count();
  }, [version]);

  useSubscription(Notifications.inAppSocketNotifications, (arrived) => {
    for (const row of arrived.toReversed()) pager.unshift(row);
  });

  const read = async (notification: InAppNotification) => {
    const { id } = notification;
    if (notification.read || marked.has(id)) return;
    marked.add(id);
    markRead(notification).catch((failure: unknown) => {
      // The next reading of the list shows it as new, and then it can be marked again.
      marked.delete(id);
      handleError(failure);
    });
    await later(FADE_MS);
    pager.merge(id, { read: true });
  };

  return {
    ...list,
    rows: isRenewing ? undefined : list.rows,
    unread,
    read,

    async open(notification: InAppNotification) {
      openSubject(notification);
      await later(FADE_MS);
      await read(notification);
    },

    async readAll() {
      try {
        await makeChange({
          send: () => Notifications.readAllInAppNotifications(),
          read: () => Profile.readUserBlock(),
          isDone: ({ notifications }) => notifications === 0,
        });
      } catch (failure) {
        return handleError(failure);
      }
      Badges.addNotifications(-Badges.notifications.value);
      setUnread(0);
      setRenewing(true);
      // They are shown as read even if the list cannot be loaded again.
      for (const { id } of pager.objects) pager.merge(id, { read: true });
      await pager.load();
      setRenewing(false);
      sendEvent('notif_read_all');
    },
  };
}
