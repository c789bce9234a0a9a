import { useEffect, useRef } from 'react';

/**
 * For a sheet's content that closes it a moment after a tap: the user may have closed it by then and
 * opened another one, which has to stay.
 */
export function useCloseThis(close: () => void) {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return () => {
    if (isShown.current) close();
  };
}
