import { useEffect } from 'react';

export function timeZone() {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}

/** Runs this at first and whenever the browser's languages change. */
export function useLocale(choose: () => void) {
  useEffect(() => {
    choose();
    globalThis.addEventListener('languagechange', choose);
    return () => globalThis.removeEventListener('languagechange', choose);
  }, [choose]);
}
