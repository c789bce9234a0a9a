import type { Backend } from '../../backend';

/** The phone loses the connection this long after it has sent the request. */
const CUT_MS = 300;

/** The server handles the next such request 3 s later, but its reply is lost. */
export function loseAnswer({ faults }: Backend, path: RegExp, method = 'POST') {
  faults.add({ method, path, times: 1, cutAfterMs: CUT_MS, delayMs: 3000 });
  // The browser repeats a request that was cut off. The repeated one must not arrive.
  faults.add({ method, path, drop: 'before' });
}

/**
 * The same, but the server handles the request only when the faults are cleared, so that the app
 * cannot find the change before it tells the user that the connection was lost.
 */
export function loseAnswerUntilCleared({ faults }: Backend, path: RegExp, method = 'POST') {
  faults.hold({ method, path, cutAfterMs: CUT_MS });
  faults.add({ method, path, drop: 'before' });
}
