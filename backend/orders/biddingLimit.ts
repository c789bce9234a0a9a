import type { BiddingLimit } from '@/core/records/user';
import { notify } from '../notifications/notify';
import type { Account } from '../records/account';
import type { World } from '../server/world';

const HOUR_MS = 3_600_000;
const RECOVERY_MS = 24 * HOUR_MS;

/** How many bids a writer has placed and may place. The count starts again after a while. */
export function biddingLimitOf({ user }: Account, now = Date.now()): BiddingLimit | null {
  const { bidding_limit: limit = null } = user;
  if (!limit?.bids_next_recovery || Date.parse(limit.bids_next_recovery) > now) return limit;
  return { ...limit, bids_created: 0, bids_next_recovery: null };
}

export function isLimitReached(writer: Account): boolean {
  const limit = biddingLimitOf(writer);
  return limit !== null && limit.bids_created >= limit.bids_limit;
}

/** Counts a bid that the writer placed without being asked. */
export function countBid(world: World, writer: Account): void {
  const limit = biddingLimitOf(writer);
  if (!limit) return;
  const recovery = limit.bids_next_recovery ?? new Date(Date.now() + RECOVERY_MS).toISOString();
  const bidding_limit = {
    ...limit,
    bids_created: limit.bids_created + 1,
    bids_next_recovery: recovery,
  };
  writer.user.bidding_limit = bidding_limit;
  const payload = { event: 'update_bidding_limit_executor', bidding_limit } as const;
  world.stream.send(writer.user.id, { stream: 'user', payload });
  if (!isLimitReached(writer)) return;
  const bids_limit_hours = Math.ceil((Date.parse(recovery) - Date.now()) / HOUR_MS);
  notify(world, writer, 'WRITER_BIDS_LIMIT_REACHED', { bids_limit_hours });
}
