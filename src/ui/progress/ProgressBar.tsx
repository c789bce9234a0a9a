import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useThemeStyles } from '@/ui/theme';

const SLIDE_MS = 700;

interface ProgressBarProps {
  /** Per cent. */
  progress: number;
  /** The form is complete. */
  isDone?: boolean;
}

/** How far a form has come. */
export function ProgressBar({ progress, isDone = false }: ProgressBarProps) {
  const { colors } = useThemeStyles();
  const width = Math.min(Math.max(progress, 0), 100);
  const filled = useSharedValue(0);
  const sliding = useAnimatedStyle(() => ({ width: `${filled.get()}%` }));

  useEffect(() => {
    filled.set(withTiming(width, { duration: SLIDE_MS }));
  }, [width, filled]);

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel="Order form"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={width}
      style={[styles.track, { backgroundColor: colors.ui6 }]}
    >
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: isDone ? colors.success : colors.primary },
          sliding,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, overflow: 'hidden' },
  fill: { height: 4, borderTopRightRadius: 2, borderBottomRightRadius: 2 },
});
