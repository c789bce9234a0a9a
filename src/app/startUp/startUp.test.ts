import { hide } from 'expo-splash-screen';
import { Storage } from '@/core/storage';
import { remoteConfig } from '@/platform/remoteConfig';
import { startUp } from './startUp';

jest.mock('@/core/navigation');
jest.mock('expo-splash-screen');

const customer = '{"id":1,"role":"customer"}';

it.each([
  { start: 'a stored user', user: customer, gates: [] },
  { start: 'a stored text that is no user', user: '{"id":', gates: [] },
  { start: 'an app that the operators have closed', user: customer, gates: ['app_updates'] },
  { start: 'one that they have opened again', user: customer, gates: ['app_uworks'] },
])('no silent server keeps the splash screen up: $start', async ({ user, gates }) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  jest.spyOn(remoteConfig, 'getBoolean').mockImplementation((key) => gates.includes(key));
  await Storage.storeData('user', user);
  jest.mocked(hide).mockClear();

  jest.useFakeTimers();
  startUp({ setNightMode: () => undefined, showEmailVerified: () => undefined });
  await jest.advanceTimersByTimeAsync(6500);
  jest.useRealTimers();
  expect(hide).toHaveBeenCalled();
});
