import { useRef } from 'react';
import { hasJustPressed, isMeantForFormer, isUnread } from '@/platform/touch/pressGuard';
import { useDidMountEffect } from '../useDidMountEffect';
import { Button, type ButtonProps } from './Button';
import { useFormerPress } from './useFormerPress';

/**
 * A button that moves money, ends or declines something. The press that led to it may be followed by
 * another one at the same place, so it takes none there before a person can have read it: after it has
 * appeared, after its screen has come back, and after that press has enabled it. With a new text it
 * takes none at all so soon.
 */
export function WeightyButton({ pressed, ...props }: Omit<ButtonProps, 'testID'>) {
  const { txt, disabled } = props;
  const isForFormer = useFormerPress();
  const enabledAt = useRef(-Infinity);
  const renamedAt = useRef(-Infinity);

  useDidMountEffect(() => {
    if (hasJustPressed()) enabledAt.current = performance.now();
  }, [disabled]);
  useDidMountEffect(() => {
    renamedAt.current = performance.now();
  }, [txt]);

  const press = () => {
    const isMistaken = isForFormer() || isMeantForFormer(enabledAt.current);
    return isMistaken || isUnread(renamedAt.current) ? undefined : pressed?.();
  };
  return <Button {...props} testID="weighty-button" pressed={press} />;
}
