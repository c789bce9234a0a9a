import { onStream } from '../live/onStream';
import { Ws } from '../live/socket';
import { useLive } from '../live/useLive';

/** Runs when the user's money has moved, and after an outage, in which it may have. */
export function useMoneyMoves(moved: () => void) {
  const follow = (tell: () => void) => {
    const ends = [onStream('wallet', () => tell()), Ws.reopened.subscribe(() => tell())];
    return () => ends.forEach((end) => end());
  };
  useLive<void>(follow, moved);
}
