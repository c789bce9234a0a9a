import { useEffect } from 'react';
import { Ws } from '@/core/live/socket';

/** Keeps the stream websocket open while the shell stands. */
export const useLiveSocket = () => useEffect(() => Ws.keepOpen(), []);
