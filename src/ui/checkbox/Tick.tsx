import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Path } from 'react-native-svg';

/** The dash offset at which nothing of the tick is seen; 0 shows all of it. */
export const HIDDEN = 50;

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface TickProps {
  color: string;
  dashOffset: SharedValue<number>;
}

export function Tick({ color, dashOffset }: TickProps) {
  const drawn = useAnimatedProps(() => ({ strokeDashoffset: dashOffset.get() }));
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
