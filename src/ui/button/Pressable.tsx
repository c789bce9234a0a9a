import { type Ref, useId } from 'react';
import { Pressable as AnyPressable, type PressableProps, type View } from 'react-native';
import { takesPress } from '@/platform/pressGuard';

export interface GuardedPressableProps extends PressableProps {
  ref?: Ref<View>;
  /** Every tap of a quick series counts: steppers and arrows. Checkboxes and switches always do so. */
  repeats?: boolean;
  /** It ends or deletes something: not even a slow second tap presses it by mistake. */
  isWeighty?: boolean;
}

const SWITCHES: unknown[] = ['checkbox', 'switch'];

/** What can be pressed. A double tap presses it once, and nothing that appears in its place. */
export function Pressable({ repeats, isWeighty, onPress, ...rest }: GuardedPressableProps) {
  const control = useId();
  const isSwitch = SWITCHES.includes(rest.role ?? rest.accessibilityRole);
  return (
    <AnyPressable
      testID={isWeighty ? 'weighty-button' : undefined}
      {...rest}
      onPress={
        onPress &&
        ((event) => {
          if (takesPress(control, event, { repeats: repeats ?? isSwitch, isWeighty })) onPress(event);
        })
      }
    />
  );
}
