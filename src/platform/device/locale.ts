export function timeZone() {
  return Intl.DateTimeFormat().resolvedOptions().timeZone;
}

/** Returns the way to stop listening. */
export function onLocaleChange(listener: () => void) {
  globalThis.addEventListener?.('languagechange', listener);
  return () => globalThis.removeEventListener?.('languagechange', listener);
}
