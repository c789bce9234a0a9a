import { signedOut } from '../auth/session';
import type { SocketFrame } from '../records/frames';
import { AppConfig } from '../settings/config';
import { LiveSocket } from './LiveSocket';

const scheme = AppConfig.mode === 'local' ? 'ws' : 'wss';

function isFrame(value: unknown): value is SocketFrame {
  const { stream, payload } = (value ?? {}) as Partial<SocketFrame>;
  return typeof stream === 'string' && typeof payload === 'object' && payload !== null;
}

/** The one websocket on which the server reports live events to the signed-in user. */
export const Ws = new LiveSocket<SocketFrame>({
  name: 'WS',
  address: `${scheme}://${AppConfig.SOCKET}/stream/`,
  ping: { stream: 'ws', payload: { command: 'ping' } } satisfies SocketFrame,
  isFrame,
});

signedOut.subscribe(() => Ws.close());
