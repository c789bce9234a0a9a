import type { SocketFrame } from '@/core/records/frames';
import { SocketHub } from './socketHub';

/** On which users hear of everything that concerns them. */
export class StreamHub extends SocketHub<SocketFrame> {
  constructor() {
    super({ stream: 'ws', payload: { command: 'pong' } });
  }
}
