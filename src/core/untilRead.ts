import { session } from './auth/session';
import { ApiError, isSessionOver, isUnanswered } from './http/apiError';
import { log } from './log';

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * Reads something that the app needs, and tries again until it succeeds. Returns the way to give
 * up.
 */
export function untilRead(read: () => Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const attempt = async (pause: number) => {
    try {
      // Nothing can be read until the user has signed in again.
      if (session.isInterrupted) throw new ApiError('sessionOver');
      await read();
    } catch (failure) {
      log('Read again later', failure);
      if (!isUnanswered(failure) && !isSessionOver(failure)) return;
      const next = Math.min(pause * 2, LONGEST_PAUSE_MS);
      if (!isOver) timer = setTimeout(() => void attempt(next), pause);
    }
  };
  void attempt(FIRST_PAUSE_MS);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
