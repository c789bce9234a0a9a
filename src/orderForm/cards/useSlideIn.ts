import { useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import type { SeenCards } from './seenCards';

const START = 680;
const SLIDE_MS = 420;
/** The former step has closed by then. */
const DELAY_MS = 180;
const easing = Easing.bezier(0.32, 0, 0.48, 1);

/** Slides a new card into place. Cards that were there before don't move. */
export function useSlideIn(index: number, seen: SeenCards) {
  const still = useReducedMotion();
  const [start] = useState(() => (still || !seen.isNew(index) ? 0 : START));
  const offset = useSharedValue(start);

  useEffect(() => {
    seen.show(index);
    offset.set(withDelay(DELAY_MS, withTiming(0, { duration: SLIDE_MS, easing })));
  }, [index, seen, offset]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
