import { useEffect } from 'react';
import { Ws } from '@/core/live/socket';
import { appState, onAppStateChange } from '@/platform/appState';

const REOPEN_DELAY = 1000;

/** Keeps the stream websocket open while the shell stands. */
export function useLiveSocket() {
  useEffect(() => {
    if (!Ws.isOpened) Ws.start();
    const endPings = Ws.pingPongConnect().subscribe();

    let previous = appState();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const endStates = onAppStateChange((next) => {
      if (previous !== 'active' && next === 'active') {
        clearTimeout(timer);
        timer = setTimeout(() => {
          if (!Ws.isOpened) Ws.start();
        }, REOPEN_DELAY);
      }
      previous = next;
    });

    return () => {
      endPings();
      endStates();
      clearTimeout(timer);
    };
  }, []);
}
