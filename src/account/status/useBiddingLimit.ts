import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Auth } from '@/core/auth';
import { Badges } from '@/core/live/badges';
import { useFrames } from '@/core/live/useFrames';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { logged } from '@/core/log';
import type { BiddingLimit } from '@/core/records/user';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** The phone's clock may be a little ahead of the server's. */
const SPARE_MS = 5000;

/**
 * How many bids a writer has used: read whenever the screen comes into sight and when bids come
 * back, and followed live.
 */
export function useBiddingLimit() {
  const [limit, setLimit] = useState<BiddingLimit | null | undefined>(
    () => Auth.currentUserValue?.bidding_limit,
  );
  const changes = useRef(0);

  const take = (payload: object) => {
    if (!Auth.isWriter || !('bidding_limit' in payload)) return;
    easeOnIOS();
    changes.current += 1;
    setLimit(payload.bidding_limit as BiddingLimit | null);
  };
  useFrames(['user', 'writer_badges'], take);

  const read = useCallback(() => {
    if (Auth.isApplicant) return;
    const before = changes.current;
    Badges.getBadges().then((counts) => {
      // A live update that came meanwhile is newer.
      if (changes.current === before) setLimit(counts?.bidding_limit);
    }, logged('Read the bidding limit'));
  }, []);
  useFocusEffect(read);
  useWhenOutdated(read);

  const recovery = limit?.bids_next_recovery;
  useEffect(() => {
    if (!recovery) return;
    const wait = Math.max(Date.parse(recovery) - Date.now(), 0);
    const timer = setTimeout(read, wait + SPARE_MS);
    return () => clearTimeout(timer);
  }, [recovery, read]);

  return limit;
}
