import { sameSessionLater, session } from '../auth/session';
import { ApiError } from '../http/apiError';

/**
 * Returns a function that runs changes one after the other, in the order of the calls. When the
 * session ends, waiting changes reject, and the next session does not wait for the one under way.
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
