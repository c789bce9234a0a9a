import { Auth } from '../auth';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { BadgeCounts } from '../records/badges';

/** The unread counters of the signed-in user. */
export const Badges = {
  async getBadges() {
    const user = Auth.currentUserValue;
    return user ? HttpClient.get<BadgeCounts>(path`/order/${user.role}/badges/`) : undefined;
  },
};
