import { resumed, session, signedOut } from './auth/session';

const waiting = new Set<() => void>();

/**
 * Does something again after a while. All retries and polls go through here: they rest while the
 * user has to sign in again, and go on as soon as that is done. Returns a function that cancels it.
 */
export function tryAgain(work: () => void, delayMs: number) {
  const begin = () => {
    giveUp();
    work();
  };
  const giveUp = () => {
    clearTimeout(timer);
    waiting.delete(begin);
  };
  const timer = setTimeout(() => {
    if (!session.isInterrupted) begin();
  }, delayMs);
  waiting.add(begin);
  return giveUp;
}

resumed.subscribe(() => [...waiting].forEach((begin) => begin()));
// What has waited for the former user to sign in again must not begin for the next one.
signedOut.subscribe(() => waiting.clear());
