/** Begins when nothing else is to be done, and no later than after so many milliseconds. */
export function whenIdle(begin: () => void, patience: number) {
  // Not every browser tells.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(begin, patience);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(begin, { timeout: patience });
  return () => cancelIdleCallback(handle);
}
