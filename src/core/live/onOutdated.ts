import { changeShownLate } from './changeShownLate';
import { Ws } from './socket';

/**
 * Calls the listener when data that was read may be outdated: the stream is back after a gap, or a
 * change of this phone shows on the server only now. Returns a function that removes the listener.
 */
export function onOutdated(listener: () => void) {
  const ends = [Ws.reopened.subscribe(listener), changeShownLate.subscribe(listener)];
  return () => ends.forEach((end) => end());
}
