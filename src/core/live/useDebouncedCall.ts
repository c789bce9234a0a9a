import { useEffect, useRef } from 'react';

/** Returns a function that runs the given work after the delay, unless it is called again first. */
export function useDebouncedCall(delayMs: number) {
  const due = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(due.current), []);
  return (work: () => unknown) => {
    clearTimeout(due.current);
    due.current = setTimeout(() => void work(), delayMs);
  };
}
