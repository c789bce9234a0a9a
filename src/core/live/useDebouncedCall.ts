import { useEffect, useRef } from 'react';

/**
 * Returns a function that runs some work later, once nothing has asked for it again for a while.
 */
export function useDebouncedCall(delayMs: number) {
  const due = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(due.current), []);
  return (work: () => unknown) => {
    clearTimeout(due.current);
    due.current = setTimeout(() => void work(), delayMs);
  };
}
