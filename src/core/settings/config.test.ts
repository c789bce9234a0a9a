import type { Settings } from '@/platform/settings/settings';
import type * as Config from './config';

function configWith(settings: Settings) {
  jest.resetModules();
  globalThis.__SETTINGS__ = { API_URL: 'http://127.0.0.1:9/api', ...settings };
  return jest.requireActual<typeof Config>('./config').AppConfig;
}

it('finds everything beside the API unless a setting says otherwise', () => {
  const local = configWith({});
  expect(local).toMatchObject({
    mode: 'local',
    SOCKET: '127.0.0.1:9/api',
    SocketChat: 'ws://127.0.0.1:9/api/stream/chat/',
    FILES_URL: 'http://127.0.0.1:9/files/',
  });
  const real = configWith({
    MODE: 'prod',
    API_URL: 'https://api.example.com/api/',
    FILES_URL: 'https://files.example.com/store',
    ANDROID_APP_ID: 'com.example.app',
  });
  expect(real).toMatchObject({
    mode: 'prod',
    API_URL: 'https://api.example.com/api',
    SOCKET: 'api.example.com/api',
    SocketChat: 'wss://api.example.com/api/stream/chat/',
    FILES_URL: 'https://files.example.com/store/',
    playMarket:
      'market://details?id=com.example.app&referrer=utm_source%3Dupdate_link%26utm_medium%3Dapk',
  });
});

it.each<[Settings, string]>([
  [{ API_URL: '' }, 'EXPO_PUBLIC_API_URL is missing'],
  [{ API_URL: 'api.example.com' }, 'EXPO_PUBLIC_API_URL is malformed'],
  [{ SOCKET: 'wss://api.example.com/api' }, 'EXPO_PUBLIC_SOCKET is malformed'],
  [{ MODE: 'production' }, 'EXPO_PUBLIC_MODE is malformed'],
  [{ API_CLIENT_ID_IOS: 'short' }, 'EXPO_PUBLIC_API_CLIENT_ID_IOS is malformed'],
  [{ SECRET_ANDROID: 'with blanks 1234' }, 'EXPO_PUBLIC_SECRET_ANDROID is malformed'],
])('stops the start at %j', (settings, message) => {
  expect(() => configWith(settings)).toThrow(`The setting ${message}.`);
});
