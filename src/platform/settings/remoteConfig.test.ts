import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type * as RemoteConfig from './remoteConfig';

it('reads values by key in the form that each has', async () => {
  let reply: unknown = { app_cut: true, app_version: '2.1.0', gateways: { ios: ['mcb'] } };
  const server = createServer((_request, response) => {
    response.statusCode = reply ? 200 : 500;
    response.end(JSON.stringify(reply));
  });
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const { port } = server.address() as AddressInfo;
  globalThis.__SETTINGS__ = { API_URL: `http://127.0.0.1:${port}/api` };
  const { remoteConfig } = jest.requireActual<typeof RemoteConfig>('./remoteConfig');

  expect(remoteConfig.getString('gateways')).toBe('');
  await remoteConfig.setDefaults({ app_cut: false, soc_auth_fb: true, questionary: ['a, b', 'c'] });
  await remoteConfig.fetch(150);
  expect(remoteConfig.getBoolean('app_cut')).toBe(false);

  expect(await remoteConfig.fetchAndActivate()).toBe(true);
  expect(remoteConfig.getBoolean('app_cut')).toBe(true);
  expect(remoteConfig.getString('app_cut')).toBe('true');
  expect(remoteConfig.getString('app_version')).toBe('2.1.0');
  expect(JSON.parse(remoteConfig.getString('gateways'))).toEqual({ ios: ['mcb'] });
  expect(remoteConfig.getBoolean('soc_auth_fb')).toBe(true);
  expect(JSON.parse(remoteConfig.getString('questionary'))).toEqual(['a, b', 'c']);

  // The next run has only its defaults until it has read what this one left.
  const phone = jest.requireActual<object>('../storage/storage');
  jest.resetModules();
  jest.doMock('../storage/storage', () => phone);
  const next = jest.requireActual<typeof RemoteConfig>('./remoteConfig').remoteConfig;
  expect(next.getBoolean('app_cut')).toBe(false);
  const restored = next.setDefaults({ app_cut: false, soc_auth_fb: true });
  expect([next.getBoolean('app_cut'), next.getBoolean('soc_auth_fb')]).toEqual([false, true]);
  await restored;
  expect(next.getBoolean('app_cut')).toBe(true);

  reply = undefined;
  await expect(remoteConfig.fetch(150)).rejects.toThrow('500');
  expect(remoteConfig.getBoolean('app_cut')).toBe(true);
  server.close();
});
