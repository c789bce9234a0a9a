import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, type GuardedPressableProps } from './Pressable';

interface PressableScaleProps extends Omit<
  GuardedPressableProps,
  'style' | 'children' | 'disabled'
> {
  disabled?: unknown;
  /** The scale while the finger is down. */
  scale?: number | null;
  style?: StyleProp<ViewStyle>;
  handlePress?: GuardedPressableProps['onPress'];
  children?: ReactNode;
}

/** Shows its content slightly smaller while it is pressed; for header and toolbar controls. */
export function PressableScale({
  disabled,
  scale,
  style,
  handlePress,
  children,
  ...rest
}: PressableScaleProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={Boolean(disabled)}
      style={({ pressed }) => [style, { transform: [{ scale: pressed ? (scale ?? 0.95) : 1 }] }]}
      onPress={handlePress}
      {...rest}
    >
      {children}
    </Pressable>
  );
}
