import { isRefusal, isUnanswered } from '../http/apiError';
import { atMost } from '../later';
import { LOOK_MS, untilShown } from './readShown';

export interface Change<Reply, Fields> {
  send: () => Promise<Reply>;
  /** Reads the record that shows whether it was done. */
  read: () => Promise<Fields | undefined>;
  isDone: (record: Fields) => boolean;
  /** What is on the screen shows it without a later look, or its caller sees to that. */
  isShown?: boolean;
}

/**
 * Changes something on the server. If that fails, the record tells whether it is so all the same: the
 * answer was lost, or an earlier press has worked.
 */
export async function makeChange<Reply, Fields>(change: Change<Reply, Fields>) {
  const { send, read, isDone, isShown = false } = change;
  try {
    const reply = await send();
    if (!isShown) void untilShown(read, (record) => record !== undefined && isDone(record));
    return reply;
  } catch (failure) {
    const mayBeSo = isUnanswered(failure) || isRefusal(failure);
    const record = mayBeSo ? await atMost(LOOK_MS, read()).catch(() => undefined) : undefined;
    if (!record || !isDone(record)) throw failure;
    return record;
  }
}
