import { DdRum } from '@datadog/mobile-react-native';
import type * as Monitoring from './monitoring.native';

const mockReported: string[] = [];

// The SDK's own half lies in the phone.
jest.mock('@datadog/mobile-react-native', () => ({
  CoreConfiguration: class {},
  DdSdkReactNative: { initialize: async () => undefined },
  DdRum: {
    startResource: async (_key: string, _method: string, url: string) => mockReported.push(url),
  },
  PropagatorType: {},
  TrackingConsent: {},
}));

it('reports requests without their query', async () => {
  globalThis.__SETTINGS__ = { DATADOG_CLIENT_TOKEN: 'a', DATADOG_APPLICATION_ID: 'b' };
  const { startMonitoring } = jest.requireActual<typeof Monitoring>('./monitoring.native');
  await startMonitoring({
    clientToken: 'a',
    applicationId: 'b',
    environment: '',
    service: '',
    firstPartyHost: '',
  });
  const address = 'https://example.com/api/auth/forgot-password/';
  await DdRum.startResource('1', 'GET', `${address}?email=a%40example.com&g_recaptcha_response=x`);
  expect(mockReported).toEqual([address]);
});
