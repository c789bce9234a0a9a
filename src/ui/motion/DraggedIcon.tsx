import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useThemeStyles } from '@/ui/theme';

/** The drag at which the icon has its full size. */
const FULL_DRAG = 80;

interface DraggedIconProps {
  drag: SharedValue<number>;
  children: ReactNode;
}

/** Grows with the drag that uncovers it, whichever way it goes. */
export function DraggedIcon({ drag, children }: DraggedIconProps) {
  const { baseStyles } = useThemeStyles();
  const growing = useAnimatedStyle(() => ({
    transform: [{ scale: Math.min(Math.abs(drag.get()) / FULL_DRAG, 1) }],
  }));
  return <Animated.View style={[baseStyles.actionIcon, growing]}>{children}</Animated.View>;
}
