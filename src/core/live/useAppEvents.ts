import { useEffect, useEffectEvent } from 'react';
import { type AppEvents, appEvents } from './appEvents';

/**
 * Calls the listener for these app events while the component is mounted, if wanted after a delay.
 * With `about`, only for events about the record with this id.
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
