import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Auth } from '@/core/auth';
import { Badges } from '@/core/live/badges';
import { useFrames } from '@/core/live/useFrames';
import type { BiddingLimit } from '@/core/records/user';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** How many bids a writer has used: read whenever the screen is opened, and followed live. */
export function useBiddingLimit() {
  const [limit, setLimit] = useState<BiddingLimit | null>();

  const take = (payload: object) => {
    if (!Auth.isWriter || !('bidding_limit' in payload)) return;
    easeOnIOS();
    setLimit(payload.bidding_limit as BiddingLimit | null);
  };
  useFrames(['user', 'writer_badges'], take);

  useFocusEffect(
    useCallback(() => {
      if (Auth.isApplicant) return;
      Badges.getBadges().then(
        (counts) => setLimit(counts?.bidding_limit),
        (failure: unknown) => console.log('Badges err', failure),
      );
    }, []),
  );

  return limit;
}
