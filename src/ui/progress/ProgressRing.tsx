import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

const FILL = { duration: 800 };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface ProgressRingProps {
  /** From 0 to 1. */
  value: number;
  size: number;
  strokeWidth: number;
  color: string;
  /** The color of the part that is not filled. */
  track?: string;
  /** Where it starts when it appears, from 0 to 1. */
  from?: number;
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A circle that closes clockwise from the top as far as the value says. */
export function ProgressRing({
  value,
  size,
  strokeWidth,
  color,
  track,
  from = 0,
  children,
}: ProgressRingProps) {
  const { colors } = useThemeStyles();
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const filled = useSharedValue(from);
  const drawn = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - filled.get()) }));

  useEffect(() => {
    filled.set(withTiming(Math.min(Math.max(value, 0), 1), FILL));
  }, [value, filled]);

  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth, fill: 'none' };
  return (
    <View style={[styles.area, { width: size, height: size }]}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...circle} stroke={track ?? colors.ui6} />
        <AnimatedCircle
          {...circle}
          stroke={color}
          strokeDasharray={length}
          animatedProps={drawn}
          rotation={-90}
          originX={size / 2}
          originY={size / 2}
        />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
});
