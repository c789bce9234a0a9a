import { signOutFromMessenger } from '@/platform/messenger/messenger';
import { signOutFromFacebook } from '@/platform/signIn/facebookSignIn';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as ConstantsModule from '../constants';
import type * as FormerModule from '../http/formerSession';
import type * as EventsModule from '../live/appEvents';
import type * as SocketModule from '../live/socket';
import { resetRoute } from '../navigation';
import type * as ProfileModule from '../profile';
import type * as FlagsModule from '../settings/featureFlags';
import { Storage } from '../storage';
import type * as SignOutModule from './signOut';
import type * as AuthModule from '.';

jest.mock('../navigation', () => ({ resetRoute: jest.fn() }));
jest.mock('@/platform/messenger/messenger');
jest.mock('@/platform/signIn/facebookSignIn');

const backend = testBackend();
let core: typeof AuthModule &
  typeof ConstantsModule &
  typeof EventsModule &
  typeof FlagsModule &
  typeof FormerModule &
  typeof ProfileModule &
  typeof SignOutModule &
  typeof SocketModule;

const KEYS = ['user', 'access_token', 'refresh_token', 'csrftoken', 'settings'];

beforeAll(async () => {
  core = Object.assign(
    {},
    require('.'),
    require('../constants'),
    require('../live/appEvents'),
    require('../http/formerSession'),
    require('../settings/featureFlags'),
    require('../profile'),
    require('./signOut'),
    require('../live/socket'),
  );
});

beforeEach(async () => {
  jest.clearAllMocks();
  backend.reset();
  const { Auth, Constants, Profile, Ws } = core;
  const { email, password, id } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  await Promise.all([Profile.getUserBlock(), Profile.getUserAccount(), Constants.getDirectory()]);
  Constants.getSettings();
  await until(() => Constants.settings !== null);
  Ws.start();
  await until(() => backend.stream.connections(id) === 1);
});

async function expectNothingLeft() {
  const { Auth, Constants, Profile, Ws, gb } = core;
  expect(Auth.currentUserValue).toBeNull();
  const known = [
    Profile.currentUserBlock,
    Profile.account,
    Constants.settings,
    Constants.constants,
  ];
  expect(known).toEqual([null, null, null, null]);
  expect(await Promise.all(KEYS.map(Storage.getData))).toEqual(KEYS.map(() => null));
  expect(gb.getAttributes()).not.toHaveProperty('user_id');
  expect(Ws.isOpened).toBe(false);
  expect(jest.mocked(resetRoute).mock.calls).toEqual([['Auth', 'Welcome']]);
}

it('ends the session everywhere, once for any number of presses', async () => {
  const listener = jest.fn();
  core.appEvents.on('userUpdate', listener);
  await Promise.all([core.signOut(), core.signOut()]);
  await expectNothingLeft();
  core.appEvents.emit('userUpdate', {});
  expect(listener).not.toHaveBeenCalled();
  expect(backend.sessions.of(backend.accounts.customer.id)).toEqual([]);
  await core.endFormerSession();
  expect(backend.requests.filter(({ path }) => path === '/auth/logout/')).toHaveLength(1);
});

it.each([
  { server: 'refuses', fault: { status: 500, body: {} } },
  { server: 'cuts the line', fault: { drop: 'before' as const } },
])('lets the user go when the server $server, and tells it later', async ({ fault }) => {
  const mend = backend.faults.add({ path: '/auth/logout/', ...fault });
  jest.mocked(signOutFromMessenger).mockRejectedValueOnce(new Error('offline'));
  await core.signOut();
  await expectNothingLeft();
  expect(signOutFromFacebook).toHaveBeenCalled();
  const openSessions = () => backend.sessions.of(backend.accounts.customer.id).length;
  await core.endFormerSession();
  expect(openSessions()).toBe(1);
  mend();
  await core.endFormerSession();
  expect(openSessions()).toBe(0);
});

it('does not wait long for a silent server', async () => {
  backend.faults.add({ path: '/auth/logout/', times: 1, delayMs: 500, status: 200, body: {} });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  const gone = core.signOut();
  await until(() => backend.requests.at(-1)?.path === '/auth/logout/');
  jest.advanceTimersByTime(3000);
  jest.useRealTimers();
  const answered = jest.fn();
  const answer = core.endFormerSession().then(answered);
  await gone;
  expect(answered).not.toHaveBeenCalled();
  await expectNothingLeft();
  await answer;
});
