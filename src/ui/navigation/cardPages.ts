import { createContext, useEffect, useState } from 'react';

let open = 0;

/** Whether iOS holds a page as a card above the app's own window, and all that opened since. */
export const hasCardPage = () => open > 0;

/** How far below the top of the phone the card begins in which a page stands. */
export const CardTopContext = createContext(0);

/** Counts a page that is such a card; tells whether it stands in one. */
export function useCardPage(isCard: boolean) {
  const [isInCard] = useState(() => isCard || hasCardPage());
  useEffect(() => {
    if (!isCard) return undefined;
    open += 1;
    return () => void (open -= 1);
  }, [isCard]);
  return isInCard;
}
