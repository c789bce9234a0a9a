import { hide } from 'expo-splash-screen';
import { type Backend, startBackend } from '../../../backend';
import { remoteConfig } from '@/platform/remoteConfig';
import { Storage } from '@/core/storage';
import type * as StartUpModule from './startUp';

jest.mock('@/core/navigation');
jest.mock('expo-splash-screen');

let backend: Backend;
const customer = '{"id":1,"role":"customer"}';

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
});
afterAll(() => backend.close());

it.each([
  { start: 'a stored user and a silent server', user: customer, gates: [] },
  { start: 'a stored text that is no user', user: '{"id":', gates: [] },
  { start: 'an app that the operators have closed', user: customer, gates: ['app_updates'] },
  { start: 'one that they have opened again', user: customer, gates: ['app_uworks'] },
])('the splash screen goes within seconds: $start', async ({ user, gates }) => {
  jest.mocked(hide).mockClear();
  jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => gates.includes(key));
  backend.faults.add({ path: /./, delayMs: 60_000, status: 200 });
  await Storage.storeData('user', user);
  const { startUp } = require('./startUp') as typeof StartUpModule;
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  startUp({ setNightMode: () => undefined, showEmailVerified: () => undefined });
  await jest.advanceTimersByTimeAsync(6500);
  jest.useRealTimers();
  expect(hide).toHaveBeenCalled();
});
