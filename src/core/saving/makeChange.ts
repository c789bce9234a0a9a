import { sameSessionLater, signedOut } from '../auth/session';
import {
  ApiError,
  connectionError,
  isRefusal,
  isSessionOver,
  isUnanswered,
} from '../http/apiError';
import { later } from '../later';
import { log } from '../log';

/** A connection that was lost is often back after a moment. */
const SECOND_READING_MS = 1500;

/** Neither the answer to a change nor the record that would show it could be read. */
export const outcomeUnknown = new ApiError('unanswered', {
  message:
    'The connection was lost, so we cannot tell whether this was done. Please check before you try again',
});

/** For changes that are safe to press again: an unknown outcome is told as a lost connection. */
export function connectionErrorIfUnknown(failure: unknown): never {
  throw failure === outcomeUnknown ? connectionError : failure;
}

interface Change<Reply, Fields> {
  /** What is changed ("order 12"): requests about one thing go one after the other. */
  about: string;
  send: () => Promise<Reply>;
  /** Reads the record that shows whether it was done. */
  read: () => Promise<Fields | undefined>;
  /** Whether the record is as it was asked to be. It does not matter who has changed it. */
  isDone: (record: Fields) => boolean;
}

/** Adds something, such as a payout account. One like it may have been there before. */
interface Addition<Reply, Fields> extends Omit<Change<Reply, Fields>, 'isDone'> {
  /** Whether the record has what was asked for and did not have it before the first try. */
  isAdded: (record: Fields, before: Fields) => boolean;
}

/** For `isAdded`: the list has one more row of this kind than before. */
export const oneMore =
  <Row>(isAskedFor: (row: Row) => boolean) =>
  (rows: Row[], before: Row[]) =>
    rows.filter(isAskedFor).length > before.filter(isAskedFor).length;

/** The last change of each thing, while it runs. */
const last = new Map<string, Promise<unknown>>();
/** Changes that got no answer, each with the record as it was before the first try. */
const unanswered = new Map<string, unknown>();
signedOut.subscribe(() => unanswered.clear());

/**
 * Changes something on the server. A refusal is an answer and rejects. When the answer is lost, the
 * record is read: it stands for the answer if the change was made. If it was not, the lost
 * connection is what went wrong; if nobody can tell, `outcomeUnknown` is. The next try looks first
 * whether the last one has arrived after all.
 */
export function makeChange<Reply, Fields>(
  change: Change<Reply, Fields> | Addition<Reply, Fields>,
): Promise<Reply | Fields> {
  const { about } = change;
  const isSameSession = sameSessionLater();
  const start = () => {
    // The user has signed out while it waited for another change.
    if (!isSameSession()) throw new ApiError('sessionOver');
    return carryOut(change);
  };
  const turn = (last.get(about) ?? Promise.resolve()).then(start);
  const end: Promise<unknown> = turn
    .catch(() => undefined)
    .then(() => last.get(about) === end && last.delete(about));
  last.set(about, end);
  return turn;
}

async function carryOut<Reply, Fields>(change: Change<Reply, Fields> | Addition<Reply, Fields>) {
  const { about, send, read } = change;
  let before = unanswered.get(about) as Fields | undefined;
  if ('isAdded' in change) before ??= await read();
  const isMade = (record: Fields) =>
    'isDone' in change
      ? change.isDone(record)
      : before !== undefined && change.isAdded(record, before);
  const settle = <Outcome>(outcome: Outcome) => {
    unanswered.delete(about);
    return outcome;
  };

  if (unanswered.has(about)) {
    const record = await look(read);
    if (record !== undefined && isMade(record)) return settle(record);
  }
  unanswered.set(about, before);
  try {
    return settle(await send());
  } catch (failure) {
    if (!isUnanswered(failure)) throw settle(failure);
    log('Change without an answer', failure);
    const record = await look(read);
    if (record === undefined) throw outcomeUnknown;
    if (isMade(record)) return settle(record);
    throw failure;
  }
}

/** Reads the record, a second time if need be. Nothing when the server refuses to show it. */
async function look<Fields>(read: () => Promise<Fields | undefined>) {
  for (const wait of [0, SECOND_READING_MS]) {
    if (wait > 0) await later(wait);
    try {
      return await read();
    } catch (failure) {
      if (isSessionOver(failure)) throw failure;
      if (isRefusal(failure)) return undefined;
    }
  }
  throw outcomeUnknown;
}
