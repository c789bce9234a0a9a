const PATIENCE_MS = 4000;

/** Waits until a condition is true, or fails the test. */
export async function until(isSo: () => boolean): Promise<void> {
  const deadline = performance.now() + PATIENCE_MS;
  while (!isSo()) {
    if (performance.now() > deadline) throw new Error(`Waited in vain for ${isSo}`);
    await new Promise(setImmediate);
  }
}
