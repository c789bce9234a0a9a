import { hide } from 'expo-splash-screen';
import type { User } from '@/core/records/user';
import { Storage } from '@/core/storage';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { startUp } from './startUp';

jest.mock('@/core/navigation');
jest.mock('expo-splash-screen');

const customer: User = { id: 1, role: 'customer', email: '', state: 'active' };

it.each<{ start: string; user: User | null; gates: string[] }>([
  { start: 'a stored user', user: customer, gates: [] },
  { start: 'a visitor', user: null, gates: [] },
  { start: 'an app that the operators have closed', user: null, gates: ['app_updates'] },
  { start: 'one that opens for no stored user', user: null, gates: ['app_uworks'] },
])('no silent server keeps the splash screen up: $start', async ({ user, gates }) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => gates.includes(key));
  await Storage.storeData('user', JSON.stringify(customer));
  jest.mocked(hide).mockClear();

  jest.useFakeTimers();
  startUp(user);
  await jest.advanceTimersByTimeAsync(6500);
  jest.useRealTimers();
  expect(hide).toHaveBeenCalled();
});
