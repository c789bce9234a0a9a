import { isRefusal, isUnanswered } from '../http/apiError';
import { atMost } from '../later';

/** Nobody is kept waiting longer for a look at what has become of a change. */
export const LOOK_MS = 5000;

interface Change<Reply, Fields> {
  send: () => Promise<Reply>;
  /** Reads the record that shows whether it was done. */
  read: () => Promise<Fields | undefined>;
  isDone: (record: Fields) => boolean;
}

/**
 * Changes something on the server. If that fails, the record tells whether it is so all the same: the
 * answer was lost, or an earlier press has worked.
 */
export async function makeChange<Reply, Fields>({ send, read, isDone }: Change<Reply, Fields>) {
  try {
    return await send();
  } catch (failure) {
    const mayBeSo = isUnanswered(failure) || isRefusal(failure);
    const record = mayBeSo ? await atMost(LOOK_MS, read()).catch(() => undefined) : undefined;
    if (!record || !isDone(record)) throw failure;
    return record;
  }
}
