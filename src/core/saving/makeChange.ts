import { connectionError, isRefusal, isUnanswered } from '../http/apiError';
import { withTimeout } from '../later';
import { LOOK_MS, readUntilShown, refreshWhenShown } from './readUntilShown';

export interface Change<Reply, Fields> {
  send: () => Promise<Reply>;
  /** Reads the record in which the change shows. */
  read: () => Promise<Fields | undefined>;
  isDone: (record: Fields) => boolean;
  /** Set when no screen has to be read again after the change, or when the caller sees to that. */
  needsNoReread?: boolean;
}

/**
 * Changes something on the server. After a refused or unanswered request it reads the record, and
 * resolves with it if the change shows there: the reply was lost, or an earlier press has worked.
 */
export async function makeChange<Reply, Fields>(change: Change<Reply, Fields>) {
  const { send, read, isDone, needsNoReread = false } = change;
  const isShown = (record?: Fields) => record !== undefined && isDone(record);
  try {
    const reply = await send();
    if (!needsNoReread) void refreshWhenShown(read, isShown);
    return reply;
  } catch (failure) {
    if (!isUnanswered(failure) && !isRefusal(failure)) throw failure;
    // If the connection was lost, the server may still be working on the request, and the next
    // readings may fail, too.
    const tryToRead = () => read().catch(() => undefined);
    const look = failure === connectionError ? readUntilShown(tryToRead, isShown) : read();
    const record = await withTimeout(LOOK_MS, look).catch(() => undefined);
    if (!record || !isDone(record)) throw failure;
    return record;
  }
}
