const PATIENCE_MS = 4000;

/** Lets a test wait for a condition; one that never comes true fails the test by its name. */
export async function until(isSo: () => boolean): Promise<void> {
  const deadline = performance.now() + PATIENCE_MS;
  while (!isSo()) {
    if (performance.now() > deadline) throw new Error(`Waited in vain for ${isSo}`);
    await new Promise(setImmediate);
  }
}
