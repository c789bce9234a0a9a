import { useEffect } from 'react';
import { sendEvent } from '@/core/tracking/sendEvent';

/** Tells analytics once that a step is open; an older screen that is not counted has no name. */
export function useScreenView(screen_name?: string) {
  useEffect(() => {
    if (screen_name) sendEvent('screen_view', { screen_name, screen_class: 'Order Form' });
  }, [screen_name]);
}
