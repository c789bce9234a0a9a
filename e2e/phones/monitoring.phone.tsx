import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { waitFor } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';

/** The calls that the native side of the SDK receives. */
const told = {
  initialize: jest.fn().mockResolvedValue(undefined),
  startResource: jest.fn().mockResolvedValue(undefined),
  addError: jest.fn().mockResolvedValue(undefined),
};

const server = createServer((_request, reply) => reply.end('{}'));

beforeAll(async () => {
  const { initialize, ...rum } = told;
  const silent = { addListener() {}, removeListeners() {}, sendTelemetryLog() {} };
  NativeModules.DdSdk = { ...silent, initialize };
  NativeModules.DdRum = { ...rum, stopResource: async () => undefined };
  globalThis.XMLHttpRequest = class {} as typeof XMLHttpRequest;
  process.env.EXPO_PUBLIC_DATADOG_CLIENT_TOKEN = 'sample';
  process.env.EXPO_PUBLIC_DATADOG_APPLICATION_ID = 'sample';
  const { startMonitoring } = await import('@/platform/measuring/monitoring');
  const firstPartyHost = '127.0.0.1';
  const names = { clientToken: '', applicationId: '', environment: '', service: '' };
  await startMonitoring({ ...names, firstPartyHost });
  await new Promise<void>((ready) => server.listen(0, firstPartyHost, ready));
});
afterAll(() => server.close());

test('requests are reported without their queries, and by the app alone', async () => {
  const { port } = server.address() as AddressInfo;
  const address = `http://127.0.0.1:${port}/api/auth/forgot-password/`;
  await fetch(`${address}?email=a%40example.com`);
  await waitFor(() => expect(told.startResource).toHaveBeenCalled());
  expect(told.startResource.mock.calls.map(([, , reported]) => reported)).toEqual([address]);
  // On an iPhone, the native side watches all requests by itself as soon as it knows any hosts.
  const { rumConfiguration } = told.initialize.mock.lastCall[0];
  expect(rumConfiguration.firstPartyHosts === undefined).toBe(Platform.OS === 'ios');
});

test('errors are reported by where they came from, without the text that they were about', async () => {
  const { reportFault } = await import('@/platform/measuring/monitoring');
  const message = "Cannot create property 'id' on string 'My secret\nletter'";
  const line = '    at open (address at index.android.bundle:1:2345)';
  const stack = `TypeError: ${message}\n${line}\n    at apply (native)`;
  const error = Object.assign(new TypeError(message), { stack, code: 'E_OPEN' });
  reportFault('Read a list', error);
  const [name, , lines, context] = told.addError.mock.lastCall;
  expect([name, lines]).toEqual(['TypeError', line]);
  expect(context).toMatchObject({ during: 'Read a list', code: 'E_OPEN' });

  // Errors that the SDK finds by itself come with the whole error in their context.
  const { DdRum, ErrorSource } = await import('@datadog/mobile-react-native');
  await DdRum.addError(message, ErrorSource.SOURCE, stack, { '_dd.error.raw': { message } });
  expect(JSON.stringify(told.addError.mock.calls)).not.toContain('secret');
});
