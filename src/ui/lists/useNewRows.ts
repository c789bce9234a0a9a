import { useState } from 'react';
import type { usePagedList } from './usePagedList';

/** Collects the keys of new rows, which a list shows only after it is read again. */
export function useNewRows<Row extends object>({
  version,
  rows = [],
  pager,
}: Pick<ReturnType<typeof usePagedList<Row, unknown>>, 'version' | 'rows'> & {
  pager: { loads: number; keyOf: (row: Row) => unknown };
}) {
  /** The key of each new row, and how many loads of the list had been sent when it was added. */
  const [news, setNews] = useState<ReadonlyMap<unknown, number>>(new Map());
  const held = new Set(rows.map(pager.keyOf));
  return {
    /** The keys of the new rows, the oldest first. */
    keys: [...news].flatMap(([key, load]) => (load >= version && !held.has(key) ? [key] : [])),
    add: (key: unknown) => setNews((known) => new Map(known).set(key, pager.loads)),
    remove: (key: unknown) =>
      setNews((known) => new Map([...known].filter(([each]) => each !== key))),
  };
}
