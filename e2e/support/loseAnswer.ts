import type { Backend } from '../../backend';

/**
 * The phone loses the line soon after it has sent such a request, for which the server needs 3 s.
 */
export function loseAnswer({ faults }: Backend, path: RegExp, method = 'POST') {
  faults.add({ method, path, times: 1, cutAfterMs: 300, delayMs: 3000 });
  // The browser sends a request that was cut again by itself.
  faults.add({ method, path, drop: 'before' });
}
