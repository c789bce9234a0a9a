import { DdRum } from '@datadog/mobile-react-native';
import type * as Monitoring from './monitoring.native';

const mockReported: string[] = [];
let mockMapError: (event: object) => object;

interface Options {
  rumConfiguration: { errorEventMapper: typeof mockMapError };
}

// The SDK's own half lies in the phone.
jest.mock('@datadog/mobile-react-native', () => ({
  CoreConfiguration: class {
    constructor(...[, , , options]: [unknown, unknown, unknown, Options]) {
      mockMapError = options.rumConfiguration.errorEventMapper;
    }
  },
  DdSdkReactNative: { initialize: async () => undefined },
  DdRum: {
    startResource: async (_key: string, _method: string, url: string) => mockReported.push(url),
  },
  PropagatorType: {},
  TrackingConsent: {},
}));

beforeAll(async () => {
  globalThis.__SETTINGS__ = { DATADOG_CLIENT_TOKEN: 'a', DATADOG_APPLICATION_ID: 'b' };
  const { startMonitoring } = jest.requireActual<typeof Monitoring>('./monitoring.native');
  await startMonitoring({
    clientToken: 'a',
    applicationId: 'b',
    environment: '',
    service: '',
    firstPartyHost: '',
  });
});

it('reports requests without their query', async () => {
  const address = 'https://example.com/api/auth/forgot-password/';
  await DdRum.startResource('1', 'GET', `${address}?email=a%40example.com&g_recaptcha_response=x`);
  expect(mockReported).toEqual([address]);
});

it('reports where an error came from, but no text that it was about', () => {
  const message = "Cannot create property 'id' on string 'My secret\nletter'";
  const line = '    at open (address at index.android.bundle:1:2345)';
  const stacktrace = `TypeError: ${message}\n${line}\n    at apply (native)`;
  const context = { during: 'Read a list', '_dd.error.raw': { message } };
  const reported = mockMapError({ message, stacktrace, context });
  expect(reported).toEqual({
    message: 'TypeError',
    stacktrace: line,
    context: { during: 'Read a list' },
  });
});
