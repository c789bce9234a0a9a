import { useEffect, useEffectEvent } from 'react';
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
