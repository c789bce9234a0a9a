import { sameSessionLater, signedOut } from '../auth/session';
import {
  type ApiError,
  connectionError,
  formerSession,
  isRefusal,
  isUnanswered,
} from '../http/apiError';
import { later } from '../later';

/** A connection that was lost is often back after a moment. */
const SECOND_READING_MS = 1500;

/** Neither the answer to a change nor the record that would show it could be read. */
export const outcomeUnknown: ApiError = {
  message:
    'The connection was lost, so we cannot tell whether this was done. Please check before you try again',
};

/** Rethrows the failure of a change that can be asked for again unchecked: it finds itself done. */
export function lostConnection(failure: unknown): never {
  throw failure === outcomeUnknown ? connectionError : failure;
}

interface Change<Reply, Fields> {
  /** What is changed ("order 12"): requests about one thing go one after the other. */
  about: string;
  send: () => Promise<Reply>;
  /** Reads the record that shows whether it was done. */
  read: () => Promise<Fields | undefined>;
  isDone: (record: Fields) => boolean;
}

/** The last change of each thing, until it has ended. */
const last = new Map<string, Promise<unknown>>();
/** What was changed without anybody knowing how that ended. */
const unsettled = new Set<string>();
signedOut.subscribe(() => unsettled.clear());

/**
 * Changes something on the server. A refusal is an answer and rejects. When the answer is lost, the
 * record is read: it stands for the answer if the change was made. If it was not, the lost
 * connection is what went wrong; if nobody can tell, `outcomeUnknown` is.
 */
export function makeChange<Reply, Fields>(change: Change<Reply, Fields>): Promise<Reply | Fields> {
  const { about } = change;
  const isSameSession = sameSessionLater();
  const start = () => {
    // It has waited for another one, and nobody must find it done in his own name.
    if (!isSameSession()) throw formerSession;
    return carryOut(change);
  };
  const turn = (last.get(about) ?? Promise.resolve()).then(start);
  const end: Promise<unknown> = turn
    .catch(() => undefined)
    .then(() => last.get(about) === end && last.delete(about));
  last.set(about, end);
  return turn;
}

async function carryOut<Reply, Fields>({ about, send, read, isDone }: Change<Reply, Fields>) {
  const settle = async () => {
    const record = await look(read);
    unsettled.delete(about);
    return record;
  };
  if (unsettled.has(about)) {
    const record = await settle();
    if (record && isDone(record)) return record;
  }
  try {
    return await send();
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    unsettled.add(about);
    const record = await settle();
    if (!record) throw outcomeUnknown;
    if (isDone(record)) return record;
    throw failure;
  }
}

/** Reads the record, a second time if need be; none when the server does not give it. */
async function look<Fields>(read: () => Promise<Fields | undefined>) {
  for (const wait of [0, SECOND_READING_MS]) {
    if (wait > 0) await later(wait);
    try {
      return await read();
    } catch (failure) {
      if (failure === formerSession) throw failure;
      if (isRefusal(failure)) return undefined;
    }
  }
  throw outcomeUnknown;
}
