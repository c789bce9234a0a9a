import type { SocketFrame } from '@/core/records/frames';
import { SocketHub } from './socketHub';

/** The stream sockets of all users. */
export class StreamHub extends SocketHub<SocketFrame> {
  constructor() {
    super({ stream: 'ws', payload: { command: 'pong' } });
  }
}
