import { useContext, useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { FirstLoadContext } from './firstLoad';

const START = 680;
const SLIDE_MS = 420;
const EMPTY_DELAY_MS = 180;
const DELAY_OF_CARD_MS = 250;
const easing = Easing.bezier(0.32, 0, 0.48, 1);

/** Lets a card rise to its place once the form has opened. */
export function useSlideIn(step: OrderFormStep, index: number) {
  const { formStep, fields } = useOrderForm();
  const isFilled = Boolean(fields[step.flag]);
  const firstLoad = useContext(FirstLoadContext);
  const still = useReducedMotion();
  const [start] = useState(() => (firstLoad.isOn() || still ? 0 : START));
  const offset = useSharedValue(start);

  useEffect(() => {
    const waitsForTurn = firstLoad.isOn() || isFilled;
    const delay = waitsForTurn ? (index + 1) * DELAY_OF_CARD_MS : EMPTY_DELAY_MS;
    offset.set(withDelay(delay, withTiming(0, { duration: SLIDE_MS, easing })));
    const end = setTimeout(firstLoad.end, delay + SLIDE_MS);
    return () => clearTimeout(end);
  }, [isFilled, index, formStep, firstLoad, offset]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
