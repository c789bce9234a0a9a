import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useBiddingLimit } from '@/account/status/useBiddingLimit';
import { Auth } from '@/core/auth';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { hasPassed } from '@/core/orders/deadlines';
import type { Order } from '@/core/records/order';

const SECOND_MS = 1000;

/** Whole seconds until bids can be placed, by the server's clock; 0 if the phone's is past it. */
function secondsUntil(opens: string | null | undefined, serverTime: string) {
  if (!opens || Date.now() >= Date.parse(opens)) return 0;
  return Math.max(0, Math.trunc((Date.parse(opens) - Date.parse(serverTime)) / SECOND_MS));
}

/** The countdown and the bidding limit, which may delay a writer's first bid. */
export function useBidGate({ time_counter }: Order) {
  const isTimed = useFeatureIsOn('bid_creation_limit_timers');
  const limit = useBiddingLimit();
  /** Not known before the server has told its time. */
  const [secondsLeft, setSecondsLeft] = useState<number>();

  const ask = () => {
    Auth.authTime().then(
      (reply) => setSecondsLeft(isTimed && reply ? secondsUntil(time_counter, reply.time) : 0),
      // No countdown without the server's time: the server refuses a bid that comes too early.
      () => setSecondsLeft(0),
    );
  };
  const begin = useEffectEvent(ask);
  useEffect(() => begin(), []);
  useWhenOutdated(ask);

  const isLimitReached =
    limit &&
    limit.bids_created >= limit.bids_limit &&
    // What is known of the limit may be from before a bid has come back.
    !hasPassed(limit.bids_next_recovery);
  return { isLimitReached: Boolean(isLimitReached), secondsLeft, open: () => setSecondsLeft(0) };
}
