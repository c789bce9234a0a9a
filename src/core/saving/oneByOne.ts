import { sameSessionLater } from '../auth/session';
import { ApiError } from '../http/apiError';

/** Makes a queue for changes whose order matters. Those that still wait end with their session. */
export function oneByOne() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(change: () => Promise<Result>) => {
    const isSameSession = sameSessionLater();
    const turn = last.then(() => {
      if (!isSameSession()) throw new ApiError('sessionOver');
      return change();
    });
    last = turn.catch(() => undefined);
    return turn;
  };
}
