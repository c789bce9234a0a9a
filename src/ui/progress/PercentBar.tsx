import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay as afterDelay,
  withTiming,
} from 'react-native-reanimated';
import { useThemeStyles } from '@/ui/theme';

const SLIDE_MS = 500;
const DEFAULT_DELAY_MS = 500;

interface ProgressBarNewProps {
  /** The bar's name for screen readers. */
  name?: string;
  /** Per cent. */
  width: number;
  height?: number;
  /** The wait before the bar moves, in ms. */
  withDelay?: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A bar that slides to a percentage and is green at 100. */
export function PercentBar({
  name,
  width,
  height = 8,
  withDelay,
  containerStyles,
}: ProgressBarNewProps) {
  const { baseStyles } = useThemeStyles();
  const filled = useSharedValue(0);
  const sliding = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));

  useEffect(() => {
    const target = Math.min(Math.max(width, 0), 100);
    filled.set(
      afterDelay(withDelay || DEFAULT_DELAY_MS, withTiming(target, { duration: SLIDE_MS })),
    );
  }, [width, withDelay, filled]);

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={name}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={width}
      style={[baseStyles.progressBarNew, containerStyles]}
    >
      <Animated.View
        style={[
          baseStyles.progressBarNewIns,
          { height },
          width === 100 && baseStyles.progressBarNewSuccess,
          sliding,
        ]}
      />
    </View>
  );
}
