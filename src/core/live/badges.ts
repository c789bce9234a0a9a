import { Auth } from '../auth';
import { signedOut } from '../auth/session';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { BadgeCounts } from '../records/badges';
import { ValueSubject } from './stream';

/** The unread counters of the signed-in user. */
export const Badges = {
  /** Those of the orders as last heard, by a reading or on the stream. */
  orders: new ValueSubject<BadgeCounts['orders']>({}),
  /** The chats that hold unread messages: the tab and its lists count the same ones. */
  chats: new ValueSubject<Partial<BadgeCounts['chats']>>({}),

  async getBadges() {
    const user = Auth.currentUserValue;
    if (!user) return undefined;
    const counts = await HttpClient.get<BadgeCounts>(path`/order/${user.role}/badges/`);
    if (!counts) return undefined;
    if (counts.orders) Badges.orders.next(counts.orders);
    if (counts.chats) Badges.chats.next(counts.chats);
    return counts;
  },
};

signedOut.subscribe(() => {
  Badges.orders.next({});
  Badges.chats.next({});
});
