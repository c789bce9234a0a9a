import { onOutdated } from './onOutdated';
import { useSubscription } from './useSubscription';

/** Calls `readAgain` whenever data on the screen may be outdated, as after a gap in the stream. */
export const useWhenOutdated = (readAgain: () => unknown) =>
  useSubscription<void>(onOutdated, () => void readAgain());
