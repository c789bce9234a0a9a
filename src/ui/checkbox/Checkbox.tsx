import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { Pressable } from '@/ui/button/Pressable';
import { useThemeStyles } from '@/ui/theme';
import { DrawnTick, Tick } from './Tick';

const BOUNCE_MS = 300;
const BOUNCE = {
  animationName: {
    '0%': { transform: [{ scale: 1 }] },
    '50%': { transform: [{ scale: 0.7 }] },
    '100%': { transform: [{ scale: 1 }] },
  },
  animationDuration: BOUNCE_MS,
  animationTimingFunction: 'ease-in-out',
} as const;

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
export function Checkbox({
  boxType,
  radioBtn = false,
  iconFillColorSame = false,
  isSelected = false,
  disabled = false,
  onToggle,
  accessibilityLabel,
}: CustomCheckboxProps) {
  const { baseStyles, colors } = useThemeStyles();
  const [first] = useState(isSelected);
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && isSelected !== first) setHasChanged(true);

  const color = iconFillColorSame ? colors.primary : colors.ui1;
  const look = [
    boxType === 'square' ? styles.square : styles.circle,
    baseStyles.bgUI7,
    isSelected ? baseStyles.brPrimary : baseStyles.brUI4,
  ];
  const tick = hasChanged ? <DrawnTick color={color} delay={BOUNCE_MS} /> : <Tick color={color} />;
  const mark = isSelected && (
    <Svg width={22} height={22} viewBox="0 0 24 24">
      {radioBtn ? <Circle cx={12} cy={12} r={6} fill={color} /> : tick}
    </Svg>
  );
  // Animations for every box would slow down a long list.
  const box = hasChanged ? (
    <Animated.View key={String(isSelected)} style={[look, BOUNCE]}>
      {mark}
    </Animated.View>
  ) : (
    <View style={look}>{mark}</View>
  );

  const state = {
    accessibilityRole: radioBtn ? 'radio' : 'checkbox',
    accessibilityLabel,
    'aria-checked': isSelected,
  } as const;
  // The row around it tells screen readers whether it is chosen.
  if (disabled && !accessibilityLabel) return <View aria-hidden>{box}</View>;
  if (disabled) {
    return (
      <View accessible aria-disabled {...state}>
        {box}
      </View>
    );
  }
  return (
    <Pressable
      hitSlop={10}
      onPress={() => onToggle?.(!isSelected)}
      style={({ pressed }) => ({ opacity: pressed ? 0.2 : 1 })}
      {...state}
    >
      {box}
    </Pressable>
  );
}

const box = { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  circle: { ...box, borderWidth: 1.5, borderRadius: 12 },
  square: { ...box, borderWidth: 1, borderRadius: 4 },
});
