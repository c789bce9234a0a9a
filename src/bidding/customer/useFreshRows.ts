import { useState } from 'react';
import type { useBids } from './useBids';

/** The sheet has gone by then. */
const SORT_DELAY_MS = 1000;

/** Brings the rows that the customer asks for; these are read from their start. */
export function useFreshRows({ pager }: ReturnType<typeof useBids>['list']) {
  const [turn, setTurn] = useState(0);
  const startOver = () => setTurn((last) => last + 1);
  return {
    /** Another one for rows that start over. */
    turn,
    loadNew: () => pager.load().then(startOver),
    async sort(ordering: string) {
      if (await pager.filter({ ordering }, SORT_DELAY_MS)) startOver();
    },
  };
}
