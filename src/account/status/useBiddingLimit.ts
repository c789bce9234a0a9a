import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Auth } from '@/core/auth';
import { Badges } from '@/core/live/badges';
import { useFrames } from '@/core/live/useFrames';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { logged } from '@/core/log';
import type { BiddingLimit } from '@/core/records/user';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** How many bids a writer has used: read whenever the screen comes into sight, and followed live. */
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

  return limit;
}
