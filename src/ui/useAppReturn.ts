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
 * Reads again what may have changed outside the app. Not while the user has to sign in again: the
 * request would ask them to. After that, it is read anyway because of the gap in the stream.
 */
export const useReadOnReturn = (read: () => unknown) =>
  useAppReturn(() => {
    if (!session.isInterrupted) void read();
  });
