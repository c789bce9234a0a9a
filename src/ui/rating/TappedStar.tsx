import type { ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '@/ui/button/Pressable';

const STEP = { duration: 100 };

interface TappedStarProps {
  label: string;
  selected: boolean;
  tapped: () => void;
  children: ReactNode;
}

/** A star that bounces when it is tapped. */
export function TappedStar({ label, selected, tapped, children }: TappedStarProps) {
  const scale = useSharedValue(1);
  const bouncing = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const press = () => {
    scale.set(withSequence(withTiming(1.5, STEP), withTiming(1, STEP)));
    tapped();
  };

  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={selected}
      onPress={press}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
    >
      <Animated.View style={bouncing}>{children}</Animated.View>
    </Pressable>
  );
}
