import { isRefusal } from '../http/apiError';
import { makeChange } from './makeChange';

interface Deletion {
  /** What is deleted ("order 12"). */
  about: string;
  send: () => Promise<unknown>;
  /** Asks for the record, which the server refuses once it is gone; `false` when a list lacks it. */
  find: () => Promise<unknown>;
}

/** Deletes a record; one that is gone already counts as deleted. See `makeChange`. */
export function deleteRecord({ about, send, find }: Deletion) {
  const read = async () => {
    try {
      return { isGone: (await find()) === false };
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      return { isGone: true };
    }
  };
  return makeChange({
    about,
    async send() {
      try {
        await send();
      } catch (failure) {
        // Another phone may have deleted it already.
        if (!isRefusal(failure) || !(await read()).isGone) throw failure;
      }
    },
    read,
    isDone: ({ isGone }) => isGone,
  });
}
