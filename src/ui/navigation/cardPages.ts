import { useEffect } from 'react';

let open = 0;

/** Whether iOS holds a page as a card above the app's own window, and all that opened since. */
export const hasCardPage = () => open > 0;

export function useCardPage(isCard: boolean) {
  useEffect(() => {
    if (!isCard) return undefined;
    open += 1;
    return () => void (open -= 1);
  }, [isCard]);
}
