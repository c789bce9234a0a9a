const LARGEST_BATCH = 5;
const QUIET_MS = 3000;

/**
 * Collects items that arrive in bursts, and passes them on after a pause or when the batch is full.
 * Returns a function that stops it and drops what is still in the batch.
 */
export function inBatches<Item>(
  follow: (add: (item: Item) => void) => () => void,
  take: (batch: Item[]) => void,
) {
  let batch: Item[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const close = () => {
    clearTimeout(timer);
    const full = batch;
    batch = [];
    take(full);
  };
  const end = follow((item) => {
    batch.push(item);
    clearTimeout(timer);
    if (batch.length === LARGEST_BATCH) close();
    else timer = setTimeout(close, QUIET_MS);
  });
  return () => {
    clearTimeout(timer);
    end();
  };
}
