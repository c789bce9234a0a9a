import { NativeModules } from 'react-native';

/** The native side of the SDK, with a value that an earlier run has fetched. */
const left = { app_cut: { value: 'true', source: 'remote' } };
let values: Record<string, { value: string; source: string }> = {};
const calls: unknown[][] = [];
const answer = (result: unknown) => Promise.resolve({ result, constants: { values } });

beforeAll(() => {
  const app = { appConfig: { name: '[DEFAULT]' }, options: {} };
  Object.assign(NativeModules.NativeRNFBTurboApp, {
    NATIVE_FIREBASE_APPS: [app],
    eventsNotifyReady() {},
    eventsAddListener() {},
  });
  NativeModules.NativeRNFBTurboConfig = {
    setConfigSettings: (_app: string, { minimumFetchInterval }: Record<string, number>) => {
      calls.push(['settings', minimumFetchInterval]);
      return answer(null);
    },
    fetch: () => {
      calls.push(['fetch']);
      return answer(null);
    },
    setDefaults: (_app: string, defaults: Record<string, string>) => {
      const entries = Object.entries(defaults);
      values = Object.fromEntries(
        entries.map(([key, value]) => [key, { value, source: 'default' }]),
      );
      return answer(null);
    },
    activate: () => {
      values = { ...values, ...left };
      return answer(true);
    },
  };
});

test('the defaults hold at once, and then what an earlier run has left over them', async () => {
  const { remoteConfig } = await import('@/platform/settings/remoteConfig');
  const restored = remoteConfig.setDefaults({ app_cut: false, gateways: { ios: ['mcb'] } });
  expect(remoteConfig.getBoolean('app_cut')).toBe(false);
  expect(JSON.parse(remoteConfig.getString('gateways'))).toEqual({ ios: ['mcb'] });
  await restored;
  expect(remoteConfig.getBoolean('app_cut')).toBe(true);
  expect(JSON.parse(remoteConfig.getString('gateways'))).toEqual({ ios: ['mcb'] });

  await remoteConfig.fetch(150);
  expect(calls).toEqual([['settings', 150], ['fetch']]);
});
