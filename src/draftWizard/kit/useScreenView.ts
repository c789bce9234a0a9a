import { useEffect } from 'react';
import { sendEvent } from '@/core/tracking/sendEvent';

/** Reports once that a step is open. Older screens that are not reported pass no name. */
export function useScreenView(screen_name?: string) {
  useEffect(() => {
    if (screen_name) sendEvent('screen_view', { screen_name, screen_class: 'Order Form' });
  }, [screen_name]);
}
