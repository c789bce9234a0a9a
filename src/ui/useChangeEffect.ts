import { useEffect, useRef } from 'react';

/** Runs an action after each draw in which a watched value changed, but not after the first draw. */
export function useChangeEffect(action: () => unknown, watched: readonly unknown[]) {
  const former = useRef(watched);
  useEffect(() => {
    const changed = watched.some((value, index) => !Object.is(value, former.current[index]));
    former.current = watched;
    if (changed) action();
  });
}
