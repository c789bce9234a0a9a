import { useEffect } from 'react';
import Animated, {
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Path } from 'react-native-svg';

const DRAW = { duration: 500 };
/** Longer than the tick, so that the gap of the dash can hide all of it. */
const DASH = 50;

const AnimatedPath = Animated.createAnimatedComponent(Path);

const tick = {
  d: 'M7 12L11 16L18 8',
  fill: 'none',
  strokeWidth: 2.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

export const Tick = ({ color }: { color: string }) => <Path stroke={color} {...tick} />;

interface DrawnTickProps {
  color: string;
  /** The wait before it is drawn, in ms. */
  delay: number;
}

/** A tick that is drawn from its start to its end. */
export function DrawnTick({ color, delay }: DrawnTickProps) {
  const offset = useSharedValue(DASH);
  const drawn = useAnimatedProps(() => ({ strokeDashoffset: offset.get() }));

  useEffect(() => {
    offset.set(withDelay(delay, withTiming(0, DRAW)));
  }, [delay, offset]);

  return <AnimatedPath stroke={color} strokeDasharray={DASH} animatedProps={drawn} {...tick} />;
}
