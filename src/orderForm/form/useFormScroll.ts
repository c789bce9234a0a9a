import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** Cards have their final positions once the former one has closed. */
const SCROLL_DELAY_MS = 100;
const SPACE_ABOVE = 8;

/** Scrolls the form to each new step, and stays at a card that the customer has opened again. */
export function useFormScroll() {
  const list = useRef<ScrollView>(null);
  const height = useRef(0);
  const positions = useRef<Record<number, number>>({});
  const staysAtCard = useRef(false);
  const followed = useRef(0);

  const topOf = (index: number) => Math.max((positions.current[index] ?? 0) - SPACE_ABOVE, 0);
  const scrollTo = (index: number) =>
    setTimeout(() => list.current?.scrollTo({ y: topOf(index), animated: true }), SCROLL_DELAY_MS);

  return {
    list,
    /** When the keyboard has made the list shorter, scrolls to the open card. */
    measure: ({ nativeEvent: { layout } }: LayoutChangeEvent, open: number) => {
      if (layout.height < height.current && open >= 0) scrollTo(open);
      height.current = layout.height;
    },
    placeCard: (index: number, y: number) => {
      positions.current[index] = y;
    },
    /** Scrolls to the last card. `last` is its index, undefined while another card is open. */
    followContent: (contentHeight: number, last?: number) => {
      const stays = staysAtCard.current || last === undefined;
      staysAtCard.current = false;
      if (stays) return;
      // A card taller than the screen is shown from its top. It doesn't scroll again while it
      // grows.
      const isTall = topOf(last) < contentHeight - height.current;
      if (last !== followed.current || !isTall) scrollTo(last);
      followed.current = last;
    },
    showCard: (index: number) => {
      easeOnIOS();
      staysAtCard.current = true;
      scrollTo(index);
    },
  };
}
