import { type Ref, useId } from 'react';
import { Pressable as AnyPressable, type PressableProps, type View } from 'react-native';
import { acceptPress } from '@/platform/touch/pressGuard';

export interface GuardedPressableProps extends PressableProps {
  ref?: Ref<View>;
  /** Every tap of a quick series counts, as on the arrows of a stepper. */
  repeats?: boolean;
}

/** A pressable view. A double tap presses it once, and not what appears in its place. */
export function Pressable({ repeats = false, onPress, ...rest }: GuardedPressableProps) {
  const control = useId();
  return (
    <AnyPressable
      {...rest}
      onPress={
        onPress &&
        ((event) => {
          if (repeats || acceptPress(control, event)) onPress(event);
        })
      }
    />
  );
}
