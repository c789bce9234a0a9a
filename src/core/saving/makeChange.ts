import { isUnanswered } from '../http/apiError';

interface Change<Reply, Fields> {
  send: () => Promise<Reply>;
  /** Reads the record that shows whether it was done. */
  read: () => Promise<Fields | undefined>;
  isDone: (record: Fields) => boolean;
}

/** Changes something on the server. If the answer is lost, the record stands for it. */
export async function makeChange<Reply, Fields>({ send, read, isDone }: Change<Reply, Fields>) {
  try {
    return await send();
  } catch (failure) {
    const record = isUnanswered(failure) ? await read().catch(() => undefined) : undefined;
    if (record === undefined || !isDone(record)) throw failure;
    return record;
  }
}
