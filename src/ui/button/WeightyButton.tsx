import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { READING_MS } from '@/platform/pressGuard';
import { Button, type ButtonProps } from './Button';

/**
 * A button that moves money, ends or declines something. The press that led to it may be followed by
 * another one at the same place, so it takes none before a person can have read it: after it has
 * appeared, after its screen has come back, and after it has changed.
 */
export function WeightyButton({ pressed, ...props }: Omit<ButtonProps, 'testID'>) {
  const { txt, disabled } = props;
  const screen = useContext(NavigationContext);
  const shownAt = useRef(Infinity);

  useEffect(() => {
    shownAt.current = performance.now();
  }, [txt, disabled]);
  useEffect(
    () =>
      screen?.addListener('focus', () => {
        shownAt.current = performance.now();
      }),
    [screen],
  );

  const press = () =>
    performance.now() - shownAt.current < READING_MS ? undefined : pressed?.();
  return <Button {...props} testID="weighty-button" pressed={press} />;
}
