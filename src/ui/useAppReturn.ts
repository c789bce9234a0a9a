import { useEffect, useEffectEvent } from 'react';
import { session } from '@/core/auth/session';
import { onAppStateChange } from '@/platform/device/appState';

/** Does something each time the user comes back to the app. */
export function useAppReturn(action: () => void) {
  const act = useEffectEvent(action);
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') act();
      }),
    [],
  );
}

/**
 * Reads again what may have changed outside the app. Who has to sign in first is not asked to by
 * that; then the stream is back after a gap, too.
 */
export const useReadOnReturn = (read: () => unknown) =>
  useAppReturn(() => {
    if (!session.isInterrupted) void read();
  });
