import type { Backend } from '../../backend';

/**
 * The phone loses the connection soon after it has sent such a request. The server handles it all
 * the same, 3 s later.
 */
export function loseAnswer({ faults }: Backend, path: RegExp, method = 'POST') {
  faults.add({ method, path, times: 1, cutAfterMs: 300, delayMs: 3000 });
  // The browser repeats a request that was cut off. The repeated one must not arrive.
  faults.add({ method, path, drop: 'before' });
}
