import { type Backend, startBackend } from '../../../backend';
import { until } from '../../../backend/until';
import type * as AuthModule from '@/core/auth';
import { Storage } from '@/core/storage';
import type * as RestoreModule from './restoreUser';

jest.mock('@/core/navigation');

let backend: Backend;
let Auth: typeof AuthModule.Auth;
let restoreUser: typeof RestoreModule.restoreUser;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  ({ Auth } = require('@/core/auth'));
  ({ restoreUser } = require('./restoreUser'));
});
afterAll(() => backend.close());

it.each([200, 400])('leaves the next user alone when the check ends late (%i)', async (status) => {
  Auth.setCurrentUserValue(null);
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  const former = await Auth.getUser();
  await Storage.storeData('user', JSON.stringify(former));

  backend.faults.add({ path: '/auth/user/', times: 1, delayMs: 100, status, body: former });
  const restored = restoreUser(() => undefined);
  await until(() => Auth.currentUserValue !== null);
  Auth.setCurrentUserValue(null);
  const next = { id: 7, role: 'writer', email: 'next@example.com', state: 'active' } as const;
  Auth.setCurrentUserValue(next);
  await restored;
  expect(Auth.currentUserValue).toEqual(next);
});
