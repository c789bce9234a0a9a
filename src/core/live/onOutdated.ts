import { lateNews } from './lateNews';
import { Ws } from './socket';

/**
 * Hears that what has been read may be outdated: the stream is back after a gap, or a change of one's own
 * shows only now. Returns the way to stop.
 */
export function onOutdated(listener: () => void) {
  const ends = [Ws.reopened.subscribe(listener), lateNews.subscribe(listener)];
  return () => ends.forEach((end) => end());
}
