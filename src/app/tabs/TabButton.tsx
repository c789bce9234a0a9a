import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useId } from 'react';
import { takesPress } from '@/platform/pressGuard';

/** A tab does not take the second tap on a button that had lain over it. */
export function TabButton({ onPress, ...rest }: BottomTabBarButtonProps) {
  const control = useId();
  return (
    <PlatformPressable
      {...rest}
      onPress={(event) => {
        if (takesPress(control, event)) onPress?.(event);
      }}
    />
  );
}
