import { onFrames } from '../live/onFrames';
import { Ws } from '../live/socket';
import { useSubscription } from '../live/useSubscription';

/** Runs when the user's money has moved, and after an outage, in which it may have. */
export function useMoneyMoves(moved: () => void) {
  const follow = (tell: () => void) => {
    const ends = [onFrames('wallet', () => tell()), Ws.reopened.subscribe(() => tell())];
    return () => ends.forEach((end) => end());
  };
  useSubscription<void>(follow, moved);
}
