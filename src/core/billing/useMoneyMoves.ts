import { useAfterGap } from '../live/useAfterGap';
import { useFrames } from '../live/useFrames';

/** Runs when the user's money has moved, and after an outage, in which it may have. */
export function useMoneyMoves(moved: () => void) {
  useFrames('wallet', () => moved());
  useAfterGap(moved);
}
