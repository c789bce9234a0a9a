import { useFrames } from '../live/useFrames';
import { useWhenOutdated } from '../live/useWhenOutdated';

/** Calls `moved` when the user's balance has changed or, after a gap in the stream, may have. */
export function useMoneyMoves(moved: () => void) {
  useFrames('wallet', () => moved());
  useWhenOutdated(moved);
}
