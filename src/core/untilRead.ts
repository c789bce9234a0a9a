import { isSessionOver, isUnanswered } from './http/apiError';
import { log } from './log';
import { tryAgain } from './tryAgain';

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 60_000;

/**
 * Reads something that the app needs, and tries again until it succeeds or is refused. Returns a
 * function that stops the attempts.
 */
export function untilRead(read: () => Promise<unknown>) {
  let giveUp = () => {};
  let isOver = false;
  const attempt = async (pause: number) => {
    try {
      await read();
    } catch (failure) {
      log('Read again later', failure);
      if (isOver || !(isUnanswered(failure) || isSessionOver(failure))) return;
      const next = Math.min(pause * 2, LONGEST_PAUSE_MS);
      giveUp = tryAgain(() => void attempt(next), pause);
    }
  };
  void attempt(FIRST_PAUSE_MS);
  return () => {
    isOver = true;
    giveUp();
  };
}
