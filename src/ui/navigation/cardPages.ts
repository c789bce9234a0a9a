import { createContext, useEffect, useState } from 'react';

let open = 0;

/** Whether iOS presents a page as a card. Pages opened from there lie on the card, too. */
export const hasCardPage = () => open > 0;

/** The distance from the top of the phone to the card that the page lies on. */
export const CardTopContext = createContext(0);

/** Counts the page if it is a card; returns whether the page lies on one. */
export function useCardPage(isCard: boolean) {
  const [isInCard] = useState(() => isCard || hasCardPage());
  useEffect(() => {
    if (!isCard) return undefined;
    open += 1;
    return () => void (open -= 1);
  }, [isCard]);
  return isInCard;
}
