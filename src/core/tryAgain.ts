import { resumed, session, signedOut } from './auth/session';

/** What was due while the user had to sign in again. */
const resting = new Set<() => void>();

/**
 * Does something again after a while. All retries and polls go through here: they rest while the
 * user has to sign in again, and go on as soon as that is done. Returns the way to give up.
 */
export function tryAgain(work: () => void, delayMs: number) {
  const timer = setTimeout(() => {
    if (session.isInterrupted) resting.add(work);
    else work();
  }, delayMs);
  return () => {
    clearTimeout(timer);
    resting.delete(work);
  };
}

resumed.subscribe(() => {
  const due = [...resting];
  resting.clear();
  due.forEach((work) => work());
});
signedOut.subscribe(() => resting.clear());
