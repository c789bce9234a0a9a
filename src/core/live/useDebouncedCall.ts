import { useEffect, useRef } from 'react';

/** Runs a work a while after it was last asked for, unless the screen has gone. */
export function useDebouncedCall(delayMs: number) {
  const due = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(due.current), []);
  return (work: () => unknown) => {
    clearTimeout(due.current);
    due.current = setTimeout(() => void work(), delayMs);
  };
}
