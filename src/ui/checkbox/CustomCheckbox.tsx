import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';
import { useDidMountEffect } from '@/ui/useDidMountEffect';
import { HIDDEN, Tick } from './Tick';

const BOUNCE = { duration: 150 };
const DRAW = { duration: 500 };

interface CustomCheckboxProps {
  boxType?: 'square' | 'circle';
  /** A dot in place of the tick. */
  radioBtn?: boolean;
  /** Draws the mark in the primary colour. */
  iconFillColorSame?: boolean;
  isSelected?: boolean;
  disabled?: boolean;
  onToggle?: (selected: boolean) => void;
  accessibilityLabel?: string;
}

/** The selection mark. It never changes itself: the caller hands the new state back. */
export function CustomCheckbox({
  boxType,
  radioBtn = false,
  iconFillColorSame = false,
  isSelected = false,
  disabled = false,
  onToggle,
  accessibilityLabel,
}: CustomCheckboxProps) {
  const { baseStyles, colors } = useThemeStyles();
  const scale = useSharedValue(1);
  const dashOffset = useSharedValue(isSelected ? 0 : HIDDEN);
  const bouncing = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  useDidMountEffect(() => {
    scale.set(withSequence(withTiming(0.7, BOUNCE), withTiming(1, BOUNCE)));
    dashOffset.set(withDelay(2 * BOUNCE.duration, withTiming(isSelected ? 0 : HIDDEN, DRAW)));
  }, [isSelected]);

  const color = iconFillColorSame ? colors.primary : colors.ui1;
  return (
    <Pressable
      accessibilityRole={radioBtn ? 'radio' : 'checkbox'}
      accessibilityLabel={accessibilityLabel}
      aria-checked={isSelected}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onToggle?.(!isSelected)}
      style={({ pressed }) => ({ opacity: pressed ? 0.2 : 1 })}
    >
      <Animated.View
        style={[
          boxType === 'square' ? styles.square : styles.circle,
          baseStyles.bgUI7,
          isSelected ? baseStyles.brPrimary : baseStyles.brUI4,
          bouncing,
        ]}
      >
        {isSelected && (
          <Svg width={22} height={22} viewBox="0 0 24 24">
            {radioBtn ? (
              <Circle cx={12} cy={12} r={6} fill={color} />
            ) : (
              <Tick color={color} dashOffset={dashOffset} />
            )}
          </Svg>
        )}
      </Animated.View>
    </Pressable>
  );
}

const box = { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  circle: { ...box, borderWidth: 1.5, borderRadius: 12 },
  square: { ...box, borderWidth: 1, borderRadius: 4 },
});
