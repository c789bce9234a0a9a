import { Ws } from './socket';
import { useSubscription } from './useSubscription';

/** Runs each time the stream is back after a gap, in which what is on the screen may have changed. */
export const useAfterGap = (readAgain: () => unknown) =>
  useSubscription<void>(
    (listener) => Ws.reopened.subscribe(listener),
    () => void readAgain(),
  );
