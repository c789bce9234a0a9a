import { getCalendars, useLocales } from 'expo-localization';
import { useEffect } from 'react';

export function timeZone() {
  return getCalendars()[0].timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
}

/** Runs this at first and whenever the phone's languages change. */
export function useLocale(choose: () => void) {
  const locales = useLocales();
  useEffect(choose, [choose, locales]);
}
