import { ValueSubject } from '../../live/stream';
import { useStream } from '../../live/useStream';

/** How many works each order waits for. */
const works = new ValueSubject<ReadonlyMap<number, number>>(new Map());

function count(id: number, change: 1 | -1) {
  works.next(new Map(works.value).set(id, (works.value.get(id) ?? 0) + change));
}

/** Covers the open order until the work on it has ended, whatever else covers it meanwhile. */
export async function coverOrder<Result>(id: number, work: Promise<Result>): Promise<Result> {
  count(id, 1);
  try {
    return await work;
  } finally {
    count(id, -1);
  }
}

export const useIsCovered = (id: number) => (useStream(works).get(id) ?? 0) > 0;
