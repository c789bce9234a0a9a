import { type ReactNode, useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RectButton } from 'react-native-gesture-handler';
import { isIOS } from '@/core/isIOS';
import { acceptPress } from '@/platform/touch/pressGuard';
import { Pressable } from './Pressable';

interface RowButtonProps {
  role: 'radio' | 'checkbox' | 'button';
  checked?: boolean;
  busy?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A pressable row of a list. On iOS a native button, which the drag of a sheet does not cancel. */
export function RowButton({ role, checked, busy, style, onPress, ...rest }: RowButtonProps) {
  const control = useId();
  if (isIOS) {
    return (
      <RectButton
        accessibilityRole={role}
        accessibilityState={{ checked, busy }}
        style={style}
        onPress={() => {
          if (acceptPress(control)) onPress();
        }}
        {...rest}
      />
    );
  }
  return (
    <Pressable
      role={role}
      aria-checked={checked}
      aria-busy={busy}
      style={({ pressed }) => [style, pressed && { opacity: 0.4 }]}
      onPress={onPress}
      {...rest}
    />
  );
}
