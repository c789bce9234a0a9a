import { Auth } from '../auth';
import { signedOut } from '../auth/session';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { Profile } from '../profile';
import type { BadgeCounts } from '../records/badges';
import { onFrames } from './onFrames';
import { SocketStream } from './socketNames';
import { ValueSubject } from './subject';

/** How many frames have updated each counter. A reply to an earlier request is outdated. */
const told = { orders: 0, chats: 0 };

/** The unread counters of the signed-in user, kept up to date by the stream. */
export const Badges = {
  orders: new ValueSubject<BadgeCounts['orders']>({}),
  chats: new ValueSubject<Partial<BadgeCounts['chats']>>({}),
  notifications: new ValueSubject(0),

  /** Reads the counters of orders and chats. */
  async getBadges() {
    const user = Auth.currentUserValue;
    if (!user) return undefined;
    const before = { ...told };
    const counts = await HttpClient.get<BadgeCounts>(path`/order/${user.role}/badges/`);
    if (counts?.orders && told.orders === before.orders) Badges.orders.next(counts.orders);
    if (counts?.chats && told.chats === before.chats) Badges.chats.next(counts.chats);
    return counts;
  },

  /** Adds new notifications to the counter; a negative number takes off those that were read. */
  addNotifications(change: number) {
    const notifications = Math.max(0, Badges.notifications.value + change);
    Profile.changeUserBlock({ notifications });
  },
};

onFrames([SocketStream.CUSTOMER_BADGES, SocketStream.WRITER_BADGES], ({ orders }) => {
  if (!orders) return;
  told.orders += 1;
  Badges.orders.next(orders);
});
onFrames(SocketStream.CHAT_BADGES, ({ chats }) => {
  told.chats += 1;
  Badges.chats.next(chats ?? {});
});
onFrames(SocketStream.IN_APP, (arrived) => Badges.addNotifications([arrived].flat().length));
// The number of unread notifications comes with the user's block.
Profile.userBlock.subscribe((block) => Badges.notifications.next(block?.notifications ?? 0));

signedOut.subscribe(() => {
  Badges.orders.next({});
  Badges.chats.next({});
});
