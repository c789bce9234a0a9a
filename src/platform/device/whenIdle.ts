/**
 * Begins when nothing else is to be done, and after `patience` milliseconds at the latest. Returns the
 * way to call it off.
 */
export function whenIdle(begin: () => void, patience: number) {
  // Not every browser can tell.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(begin, patience);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(begin, { timeout: patience });
  return () => cancelIdleCallback(handle);
}
