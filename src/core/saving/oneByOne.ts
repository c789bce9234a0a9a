import { sameSessionLater, session } from '../auth/session';
import { ApiError } from '../http/apiError';

/**
 * Makes a queue for changes whose order matters. Those that still wait end with their session, and the
 * next person on the phone does not wait for the one under way.
 */
export function oneByOne() {
  let last: Promise<unknown> = Promise.resolve();
  let { ended } = session;
  return <Result>(change: () => Promise<Result>) => {
    if (ended !== session.ended) last = Promise.resolve();
    ({ ended } = session);
    const isSameSession = sameSessionLater();
    const turn = last.then(() => {
      if (!isSameSession()) throw new ApiError('sessionOver');
      return change();
    });
    last = turn.catch(() => undefined);
    return turn;
  };
}
