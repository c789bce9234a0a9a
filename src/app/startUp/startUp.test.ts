import type { User } from '@/core/records/user';
import { Storage } from '@/core/storage';
import { hideSplash } from '@/platform/screen/splash';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { startUp } from './startUp';

jest.mock('@/core/navigation');
jest.mock('@/platform/screen/splash');

const customer: User = { id: 1, role: 'customer', email: '', state: 'active' };

it.each<{ start: string; user: User | null; gates: string[]; after: number }>([
  { start: 'a stored user', user: customer, gates: [], after: 0 },
  { start: 'a visitor', user: null, gates: [], after: 2500 },
  { start: 'an app that is closed', user: null, gates: ['app_updates'], after: 3000 },
  { start: 'one that opens for no stored user', user: null, gates: ['app_uworks'], after: 3000 },
])('no silent server keeps the splash screen up: $start', async ({ user, gates, after }) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => gates.includes(key));
  await Storage.storeData('user', JSON.stringify(customer));
  jest.mocked(hideSplash).mockClear();

  jest.useFakeTimers();
  startUp(user);
  await jest.advanceTimersByTimeAsync(after);
  jest.useRealTimers();
  expect(hideSplash).toHaveBeenCalled();
});
