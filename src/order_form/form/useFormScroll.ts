import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** A card has its place once the one that was open has closed. */
const SCROLL_DELAY_MS = 100;
const SPACE_ABOVE = 8;

/** Follows the customer down the form, and stays with a card that was opened again. */
export function useFormScroll() {
  const list = useRef<ScrollView>(null);
  const positions = useRef<Record<number, number>>({});
  const staysAtCard = useRef(false);

  return {
    list,
    placeCard: (index: number, y: number) => {
      positions.current[index] = y;
    },
    /** `isLast`: the open step is the last one that is shown, or there is none. */
    followContent: (isLast: boolean) => {
      if (isLast && !staysAtCard.current) list.current?.scrollToEnd({ animated: true });
      staysAtCard.current = false;
    },
    showCard: (index: number) => {
      easeOnIOS();
      staysAtCard.current = true;
      setTimeout(() => {
        const y = (positions.current[index] ?? 0) - SPACE_ABOVE;
        list.current?.scrollTo({ y: Math.max(y, 0), animated: true });
      }, SCROLL_DELAY_MS);
    },
  };
}
