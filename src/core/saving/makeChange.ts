import { isRefusal, isUnanswered } from '../http/apiError';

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
    const record = mayBeSo ? await read().catch(() => undefined) : undefined;
    if (record === undefined || !isDone(record)) throw failure;
    return record;
  }
}
