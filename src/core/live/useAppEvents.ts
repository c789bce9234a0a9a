import { useEffect, useEffectEvent } from 'react';
import { type AppEvents, appEvents } from './appEvents';

/**
 * Follows app events while the screen is there; with a delay, each one a while after it came, and
 * with `about` only those that name this record.
 */
export function useAppEvents(
  names: readonly (keyof AppEvents)[],
  listener: () => unknown,
  delayMs = 0,
  about?: number,
) {
  const react = useEffectEvent(listener);
  const follow = useEffectEvent(() => {
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const take = (...[id]: unknown[]) => {
      if (about !== undefined && id !== about) return;
      if (!delayMs) return void react();
      const timer = setTimeout(() => {
        timers.delete(timer);
        void react();
      }, delayMs);
      timers.add(timer);
    };
    const ends = names.map((name) => appEvents.on(name, take));
    return () => {
      ends.forEach((end) => end());
      timers.forEach(clearTimeout);
    };
  });
  useEffect(() => follow(), []);
}
