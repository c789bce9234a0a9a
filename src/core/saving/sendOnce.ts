import { ApiError, isUnanswered } from '../http/apiError';
import { atMost, later } from '../later';
import type { Subject } from '../live/subject';
import { log } from '../log';
import { LOOK_MS, untilShown } from './readShown';

/** So long after its answer was lost, nothing arrives any more. */
const ARRIVAL_MS = 25_000;
const PAUSE_MS = 2000;

export const notArrived = new ApiError('unanswered', {
  message: 'This did not go through, and nothing was saved or paid. Please try again',
});

export const notConfirmed = new ApiError('unanswered', {
  message: 'We cannot tell whether this went through. Please look before you try again',
});

export interface Making<Reply, Fields extends object, Found> {
  send: (before: Fields) => Promise<Reply>;
  /** Reads where it shows once it exists. */
  read: () => Promise<Fields>;
  /** Finds it there; `before` is what stood there before it was sent. */
  find: (now: Fields, before: Fields) => Found | undefined;
  /** What is on the screen shows it without a later look, or its caller sees to that. */
  isShown?: boolean;
}

/**
 * Sends what must not exist twice. It is looked for before, and after a lost answer until it cannot
 * arrive any more; `isSought` hears of that.
 */
export async function sendOnce<Reply, Fields extends object, Found>(
  making: Making<Reply, Fields, Found>,
  isSought?: Subject<boolean>,
) {
  const { send, read, find, isShown = false } = making;
  const before = await read();
  const former = find(before, before);
  if (former !== undefined) return former;
  const sentAt = Date.now();
  try {
    const reply = await send(before);
    if (!isShown) void untilShown(read, (now) => find(now, before) !== undefined);
    return reply;
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    const times = { sentAt, lostAt: Date.now() };
    const found = await seek(read, (now) => find(now, before), times, isSought);
    if (found === undefined) throw notArrived;
    return found;
  }
}

/**
 * Looks for what was sent until it cannot arrive any more. While looks stay unanswered, too, that time
 * counts from the sending: nobody waits long for a silent line.
 */
export async function seek<Fields extends object, Found>(
  read: () => Promise<Fields>,
  find: (now: Fields) => Found | undefined,
  { sentAt, lostAt }: { sentAt: number; lostAt: number },
  isSought?: Subject<boolean>,
) {
  isSought?.next(true);
  try {
    for (;;) {
      const lookedAt = Date.now();
      // The phone's clock may have been put back.
      sentAt = Math.min(sentAt, lookedAt);
      lostAt = Math.min(lostAt, lookedAt);
      const now = await atMost(LOOK_MS, read()).catch(noteFailure);
      const found = now && find(now);
      if (found !== undefined) return found;
      const isOver = lookedAt - (now ? lostAt : sentAt) >= ARRIVAL_MS;
      if (isOver && !now) throw notConfirmed;
      if (isOver) return undefined;
      await later(PAUSE_MS);
    }
  } finally {
    isSought?.next(false);
  }
}

/** Whoever has to sign in again is not kept waiting. */
function noteFailure(failure: unknown) {
  log('Look for what was sent', failure);
  if (!isUnanswered(failure)) throw notConfirmed;
}
