import type * as AuthModule from '@/core/auth';
import { isSigningIn, openOver, resetRoute } from '@/core/navigation';
import type { User } from '@/core/records/user';
import { Storage } from '@/core/storage';
import { secureStore } from '@/platform/storage/storage';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as RestoreModule from './restoreUser';

jest.mock('@/core/navigation');

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let restore: typeof RestoreModule;

const next = { id: 7, role: 'writer', email: 'next@example.com', state: 'active' } as const;

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  restore = require('./restoreUser');
});

let former: User;

beforeEach(async () => {
  backend.reset();
  Auth.setCurrentUserValue(null);
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  former = (await Auth.getUser()) as User;
  jest.mocked(resetRoute).mockClear();
});

async function openStored(user: User | null) {
  await Storage.storeData('user', JSON.stringify(user));
  return restore.restoreUser();
}

it.each([200, 400])('leaves the next user alone when the check ends late (%i)', async (status) => {
  const stored = await openStored(former);
  backend.faults.add({ path: '/auth/user/', times: 1, delayMs: 100, status, body: former });
  const confirmed = restore.confirmUser(stored);
  Auth.setCurrentUserValue(null);
  Auth.setCurrentUserValue(next);
  await confirmed;
  expect(Auth.currentUserValue).toEqual(next);
});

it.each([
  { what: 'a firewall', trouble: () => backend.faults.add({ path: /./, status: 403, html: 'No' }) },
  { what: 'an empty record', trouble: () => backend.faults.add({ path: /./, body: {} }) },
  { what: 'an empty list', trouble: () => backend.faults.add({ path: /./, body: [] }) },
  {
    what: 'a locked keychain',
    trouble: () => {
      const locked = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('-25308'));
      return () => locked.mockRestore();
    },
  },
])('keeps a user about whom $what lets nobody ask', async ({ trouble }) => {
  const stored = await openStored(former);
  const mend = trouble();
  await restore.confirmUser(stored);
  mend();
  expect(Auth.currentUserValue).toEqual(former);
  expect(await Storage.getData('access_token')).toBeTruthy();
});

it.each(['{"id":', '"text"', '{"id":"1"}'])('takes the stored text %s for nobody', async (text) => {
  await Storage.storeData('user', text);
  expect(await restore.restoreUser()).toBeNull();
});

it('leaves a visitor alone whose session is found after the splash screen has gone', async () => {
  const answer = backend.faults.hold({ path: '/auth/user/' });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  const confirmed = restore.confirmUser(await openStored(null));
  await until(() => backend.requests.at(-1)?.path === '/auth/user/');
  jest.advanceTimersByTime(2500);
  jest.useRealTimers();
  await confirmed;
  answer();
  await Auth.getUser();
  expect(Auth.currentUserValue).toBeNull();
});

it('opens the sign-in form as soon as any request finds the session over', async () => {
  const stored = await openStored(former);
  backend.sessions.clear();
  const answer = backend.faults.hold({ path: '/auth/user/' });
  const confirmed = restore.confirmUser(stored);
  await until(() => backend.requests.at(-1)?.path === '/auth/user/');
  await expect(Auth.getAllSession()).rejects.toHaveProperty('kind', 'sessionOver');
  expect(jest.mocked(openOver).mock.calls).toEqual([['Auth', { screen: 'Login' }]]);
  answer();
  await confirmed;
});

it('opens the shell anew only for a role that has changed since the last run', async () => {
  jest.mocked(isSigningIn).mockReturnValue(false);
  await restore.confirmUser(await openStored(former));
  expect(resetRoute).not.toHaveBeenCalled();
  await restore.confirmUser(await openStored({ ...former, role: 'applicant' }));
  expect(jest.mocked(resetRoute).mock.calls).toEqual([['App', 'Orders']]);
  expect(Auth.isCustomer).toBe(true);
});
