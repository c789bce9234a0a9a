import { type Ref, useId } from 'react';
import { Pressable as AnyPressable, type PressableProps, type View } from 'react-native';
import { takesPress } from '@/platform/touch/pressGuard';

export interface GuardedPressableProps extends PressableProps {
  ref?: Ref<View>;
  /** Every tap of a quick series counts: steppers and arrows. Checkboxes and switches always do so. */
  repeats?: boolean;
}

const SWITCHES: unknown[] = ['checkbox', 'switch'];

/** What can be pressed. A double tap presses it once, and nothing that appears in its place. */
export function Pressable({ repeats, onPress, ...rest }: GuardedPressableProps) {
  const control = useId();
  const isSwitch = SWITCHES.includes(rest.role ?? rest.accessibilityRole);
  return (
    <AnyPressable
      {...rest}
      onPress={
        onPress &&
        ((event) => {
          if (takesPress(control, event, repeats ?? isSwitch)) onPress(event);
        })
      }
    />
  );
}
