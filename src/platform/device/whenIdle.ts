/**
 * Calls `begin` as soon as the app is idle, and after `patience` milliseconds at the latest.
 * Returns a function that cancels the call.
 */
export function whenIdle(begin: () => void, patience: number) {
  // Not every browser has this function.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(begin, patience);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(begin, { timeout: patience });
  return () => cancelIdleCallback(handle);
}
