import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as ProfileModule from '../profile';
import type * as BadgesModule from './badges';
import type * as SocketModule from './socket';

const backend = testBackend();
let Badges: typeof BadgesModule.Badges;
let Profile: typeof ProfileModule.Profile;
let Ws: typeof SocketModule.Ws;

beforeAll(async () => {
  const { Auth } = require('../auth') as typeof AuthModule;
  ({ Badges } = require('./badges'));
  ({ Profile } = require('../profile'));
  ({ Ws } = require('./socket'));
  const { email, password } = backend.accounts.writer;
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
});

it('reads the counter again when a notification arrives during the reading', async () => {
  await Profile.getUserBlock();
  const unread = Badges.notifications.value;
  const before = { notifications: unread - 1 };
  backend.faults.add({ path: '/user/block-info/', times: 1, body: before });
  const counting = Profile.getUserBlock();
  Ws.message.next({ stream: 'in-app-notifications', payload: [] });
  await counting;
  expect(Badges.notifications.value).toBe(unread);
});

it('loses no later notification when more were read than it knows of', async () => {
  await Profile.getUserBlock();
  Badges.addNotifications(-Badges.notifications.value - 1);
  Badges.addNotifications(1);
  expect(Badges.notifications.value).toBe(1);
});

it('prefers what the stream has told to a reply that was asked for earlier', async () => {
  const orders = { new_invited: 7 };
  const reading = Badges.getBadges();
  Ws.message.next({ stream: 'writer_badges', payload: { orders } });
  await reading;
  expect(Badges.orders.value).toEqual(orders);
  await Badges.getBadges();
  expect(Badges.orders.value).not.toEqual(orders);
});
