import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { isMeantForFormer } from '@/platform/touch/pressGuard';

/**
 * Tells whether the press that is being handled was meant for what lay over this screen, or stood in
 * its place: it has only just come, or come back, under a finger that has not moved since.
 */
export function useFormerPress() {
  const screen = useContext(NavigationContext);
  const shownAt = useRef(Infinity);

  useEffect(() => {
    const shown = () => {
      shownAt.current = performance.now();
    };
    shown();
    return screen?.addListener('focus', shown);
  }, [screen]);

  return () => isMeantForFormer(shownAt.current);
}
