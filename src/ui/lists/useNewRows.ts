import { useState } from 'react';
import type { usePagedList } from './usePagedList';

/** Counts rows that the server has and a list does not show before it is read again. */
export function useNewRows<Row extends object>({
  version,
  rows = [],
  pager,
}: Pick<ReturnType<typeof usePagedList<Row, unknown>>, 'version' | 'rows'> & {
  pager: { loads: number; keyOf: (row: Row) => unknown };
}) {
  /** Each key with the last load that was sent before the row came. */
  const [news, setNews] = useState<ReadonlyMap<unknown, number>>(new Map());
  const held = new Set(rows.map(pager.keyOf));
  return {
    /** Their keys, the oldest first. */
    keys: [...news].flatMap(([key, load]) => (load >= version && !held.has(key) ? [key] : [])),
    add: (key: unknown) => setNews((known) => new Map(known).set(key, pager.loads)),
    remove: (key: unknown) =>
      setNews((known) => new Map([...known].filter(([each]) => each !== key))),
  };
}
