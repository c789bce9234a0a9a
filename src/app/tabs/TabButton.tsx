import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useId } from 'react';
import { acceptPress } from '@/platform/touch/pressGuard';

/** A tab of the bar. A double tap on something that covers the bar does not press the tab. */
export function TabButton({ onPress, ...rest }: BottomTabBarButtonProps) {
  const control = useId();
  return (
    <PlatformPressable
      {...rest}
      onPress={(event) => {
        if (acceptPress(control, event)) onPress?.(event);
      }}
    />
  );
}
