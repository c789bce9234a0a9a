import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useId } from 'react';
import { takesPress } from '@/platform/touch/pressGuard';
import { useFormerPress } from '@/ui/button/useFormerPress';

/** A tab does not take the second press on a button that had lain over it. */
export function TabButton({ onPress, ...rest }: BottomTabBarButtonProps) {
  const control = useId();
  const isForFormer = useFormerPress();
  return (
    <PlatformPressable
      {...rest}
      onPress={(event) => {
        if (takesPress(control, event) && !isForFormer()) onPress?.(event);
      }}
    />
  );
}
