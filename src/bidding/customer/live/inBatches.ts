const LARGEST_BATCH = 5;
const QUIET_MS = 3000;

/**
 * Hands over what comes in bursts: once it has been quiet for a while, or as soon as there are
 * enough. Returns the way to stop; what has not been handed over by then is dropped.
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
