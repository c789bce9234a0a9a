import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useId } from 'react';
import { takesPress } from '@/platform/touch/pressGuard';

/** A tab of the bar. A double tap on what lay over it does not reach it. */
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
