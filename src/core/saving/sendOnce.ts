import { ApiError, isUnanswered } from '../http/apiError';
import { later, withTimeout } from '../later';
import type { Subject } from '../live/subject';
import { log } from '../log';
import { LOOK_MS, refreshWhenShown } from './readUntilShown';

/** A request whose reply was lost this long ago will not reach the server any more. */
const ARRIVAL_MS = 25_000;
const PAUSE_MS = 2000;

export const notArrived = new ApiError('unanswered', {
  message: 'This did not go through, and nothing was saved or paid. Please try again',
});

export const notConfirmed = new ApiError('unanswered', {
  message: 'We cannot tell whether this went through. Please look before you try again',
});

export interface UniqueRequest<Reply, Fields extends object, Found> {
  send: (before: Fields) => Promise<Reply>;
  /** Reads the record or list in which it appears once it exists. */
  read: () => Promise<Fields>;
  /** Finds it in what `read` returns now; `before` is what `read` returned before the request. */
  find: (now: Fields, before: Fields) => Found | undefined;
  /** Set when no screen has to be read again afterwards, or when the caller sees to that. */
  needsNoReread?: boolean;
}

/**
 * Creates something that must not exist twice: looks for it before the request and, if that is
 * unanswered, until it cannot arrive any more. `isCheckingLostReply` is true during this second search.
 */
export async function sendOnce<Reply, Fields extends object, Found>(
  request: UniqueRequest<Reply, Fields, Found>,
  isCheckingLostReply?: Subject<boolean>,
) {
  const { send, read, find, needsNoReread = false } = request;
  const before = await read();
  const former = find(before, before);
  if (former !== undefined) return former;
  const sentAt = Date.now();
  try {
    const reply = await send(before);
    if (!needsNoReread) void refreshWhenShown(read, (now) => find(now, before) !== undefined);
    return reply;
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    const times = { sentAt, lostAt: Date.now() };
    const found = await findLostResult(
      read,
      (now) => find(now, before),
      times,
      isCheckingLostReply,
    );
    if (found === undefined) throw notArrived;
    return found;
  }
}

/**
 * Looks for the result of a request. Resolves with nothing once the request cannot arrive any more.
 * If the readings are unanswered, too, it gives up earlier and rejects with `notConfirmed`: the
 * time then counts from the sending.
 */
export async function findLostResult<Fields extends object, Found>(
  read: () => Promise<Fields>,
  find: (now: Fields) => Found | undefined,
  { sentAt, lostAt }: { sentAt: number; lostAt: number },
  isCheckingLostReply?: Subject<boolean>,
) {
  isCheckingLostReply?.next(true);
  try {
    for (;;) {
      const lookedAt = Date.now();
      // The phone's clock may have been put back.
      sentAt = Math.min(sentAt, lookedAt);
      lostAt = Math.min(lostAt, lookedAt);
      const now = await withTimeout(LOOK_MS, read()).catch(noteFailure);
      const found = now && find(now);
      if (found !== undefined) return found;
      const isOver = lookedAt - (now ? lostAt : sentAt) >= ARRIVAL_MS;
      if (isOver && !now) throw notConfirmed;
      if (isOver) return undefined;
      await later(PAUSE_MS);
    }
  } finally {
    isCheckingLostReply?.next(false);
  }
}

/**
 * Logs a failed reading. The search goes on after an unanswered one; any other failure ends it, for
 * instance when the user has to sign in again.
 */
function noteFailure(failure: unknown) {
  log('Look for what was sent', failure);
  if (!isUnanswered(failure)) throw notConfirmed;
}
