import { useEffect } from 'react';
import Animated, {
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Path } from 'react-native-svg';

const DRAW = { duration: 500 };
/** The dash offset at which nothing of the tick is seen; 0 shows all of it. */
const HIDDEN = 50;

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface TickProps {
  color: string;
  /** Draws the tick from its start to its end after so many ms; without it, it is there at once. */
  drawnAfter?: number;
}

export function Tick({ color, drawnAfter }: TickProps) {
  const dashOffset = useSharedValue(drawnAfter === undefined ? 0 : HIDDEN);
  const drawn = useAnimatedProps(() => ({ strokeDashoffset: dashOffset.get() }));

  useEffect(() => {
    if (drawnAfter !== undefined) dashOffset.set(withDelay(drawnAfter, withTiming(0, DRAW)));
  }, [drawnAfter, dashOffset]);

  return (
    <AnimatedPath
      d="M7 12L11 16L18 8"
      fill="none"
      stroke={color}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={HIDDEN}
      animatedProps={drawn}
    />
  );
}
