import { useRef, useState } from 'react';
import { onFrames } from '@/core/live/onFrames';
import { useSubscription } from '@/core/live/useSubscription';
import type { BidBadges } from '@/core/records/bid';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { inBatches } from './inBatches';

interface LiveBadges {
  badges: BidBadges;
  /** How many lists had been read when the frame came. */
  replies: number;
}

/** The counters of an order's bids, from the lists that are read and from the stream. */
export function useBidBadges(orderId: number) {
  const [badges, setBadges] = useState<BidBadges>();
  const replies = useRef(0);

  const follow = (add: (live: LiveBadges) => void) =>
    onFrames('bid', (payload) => {
      if (payload.object?.order_id !== orderId || !payload.badges) return;
      add({ badges: payload.badges, replies: replies.current });
    });
  useSubscription<LiveBadges[]>(
    (take) => inBatches(follow, take),
    (batch) => {
      const latest = batch.at(-1);
      // A list that was read later has newer counters.
      if (latest?.replies !== replies.current) return;
      easeOnIOS();
      setBadges((held) => ({ ...held, ...latest.badges }));
    },
  );

  const countedByReply = (counted: BidBadges) => {
    replies.current += 1;
    easeOnIOS();
    setBadges(counted);
  };
  return [badges, countedByReply] as const;
}
