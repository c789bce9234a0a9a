import { useSyncExternalStore } from 'react';

const MINUTE_MS = 60_000;

function eachMinute(redraw: () => void) {
  const timer = setInterval(redraw, MINUTE_MS);
  return () => clearInterval(timer);
}

/** A text that goes by the present time, such as "an hour ago": it changes while the screen is open. */
export const useTimeText = <Text extends string>(write: () => Text) =>
  useSyncExternalStore(eachMinute, write);
