import { useState } from 'react';
import { later } from '@/core/later';
import type { useBids } from './useBids';

/** The sheet has gone by then. */
const SORT_DELAY_MS = 1000;

/** Brings the rows that the customer asks for; these are read from their start. */
export function useFreshRows({ load, filter }: ReturnType<typeof useBids>['list']) {
  const [isSorting, setSorting] = useState(false);
  const [turn, setTurn] = useState(0);
  const startOver = () => setTurn((last) => last + 1);
  return {
    isSorting,
    /** Another one for rows that start over. */
    turn,
    loadNew: () => load().then(startOver),
    async sort(ordering: string) {
      setSorting(true);
      await later(SORT_DELAY_MS);
      if (await filter({ ordering })) startOver();
      setSorting(false);
    },
  };
}
