import type * as PhoneStorage from './storage.native';

const mockPlain = new Map<string, string>();
const mockKeychain = new Map<string, string>();

jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockPlain.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockPlain.set(key, value),
  getAllKeys: async () => [...mockPlain.keys()],
  multiRemove: async (keys: string[]) => keys.forEach((key) => mockPlain.delete(key)),
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockKeychain.set(key, value),
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
}));

function startApp() {
  jest.resetModules();
  return jest.requireActual<typeof PhoneStorage>('./storage.native');
}

it('forgets the session of an earlier installation, and only that', async () => {
  mockKeychain.set('access_token', 'left by the old installation');
  const first = startApp();
  expect(await first.secureStore.get('access_token')).toBeNull();

  // Signing out empties the plain store; the next session must outlive a restart all the same.
  await first.plainStore.clear();
  await first.secureStore.set('access_token', 'new');
  expect(await startApp().secureStore.get('access_token')).toBe('new');
  expect([...mockPlain.values()]).not.toContain('new');
});
