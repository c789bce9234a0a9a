import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as SocketModule from '../live/socket';
import type * as NotificationsModule from '.';

const backend = testBackend();

it('counts once more when a notification comes while the server counts', async () => {
  const { Auth } = require('../auth') as typeof AuthModule;
  const { Ws } = require('../live/socket') as typeof SocketModule;
  const { Notifications } = require('.') as typeof NotificationsModule;
  const { email, password } = backend.accounts.writer;
  await Auth.login({ email, password, remember_me: true });
  const unread = await Notifications.countUnread();

  const before = { notifications: unread - 1 };
  backend.faults.add({ path: '/user/block-info/', times: 1, body: before });
  const counting = Notifications.countUnread();
  Ws.message.next({ stream: 'in-app-notifications', payload: [] });
  expect(await counting).toBe(unread);
});
