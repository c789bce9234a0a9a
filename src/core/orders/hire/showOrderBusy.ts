import { ValueSubject } from '../../live/subject';
import { useValue } from '../../live/useValue';

/** For each order, how many pieces of work are under way. */
const works = new ValueSubject<ReadonlyMap<number, number>>(new Map());

function count(id: number, change: 1 | -1) {
  works.next(new Map(works.value).set(id, (works.value.get(id) ?? 0) + change));
}

/** Shows the open order as busy until the work on it has ended. */
export async function showOrderBusy<Result>(id: number, work: Promise<Result>): Promise<Result> {
  count(id, 1);
  try {
    return await work;
  } finally {
    count(id, -1);
  }
}

export const useIsOrderBusy = (id: number) => (useValue(works).get(id) ?? 0) > 0;
