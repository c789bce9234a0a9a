import { openWebSocket } from '@/platform/web/webSocket';
import { until } from '../../../backend/server/until';
import { Connection } from './connection';

jest.mock('@/platform/web/webSocket');

it('closes a line that opens only after its end, which Android leaves open', async () => {
  const socket = { close: jest.fn(), send: jest.fn() } as unknown as WebSocket;
  jest.mocked(openWebSocket).mockReturnValue(socket);
  const events = { onOpen: jest.fn(), onText() {}, onClose() {}, onError() {} };
  const line = new Connection('ws://127.0.0.1', events);
  await until(() => Boolean(socket.onopen));
  line.end();
  jest.mocked(socket.close).mockClear();
  socket.onopen?.(new Event('open'));
  expect(socket.close).toHaveBeenCalledTimes(1);
  expect(events.onOpen).not.toHaveBeenCalled();
});
