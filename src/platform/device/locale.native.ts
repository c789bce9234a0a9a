import { getCalendars } from 'expo-localization';
import { addLocaleListener } from 'expo-localization/build/ExpoLocalization';

export function timeZone() {
  return getCalendars()[0].timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
}

/** Returns the way to stop listening. */
export function onLocaleChange(listener: () => void) {
  const subscription = addLocaleListener(() => listener());
  return () => subscription.remove();
}
