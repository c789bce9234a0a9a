import type * as Monitoring from './monitoring.native';

type Mapper = (event: object) => object | null;

let mockMappers: Record<'errorEventMapper' | 'resourceEventMapper', Mapper>;

interface Options {
  rumConfiguration: typeof mockMappers;
}

// The SDK's own half lies in the phone.
jest.mock('@datadog/mobile-react-native', () => ({
  CoreConfiguration: class {
    constructor(...[, , , options]: [unknown, unknown, unknown, Options]) {
      mockMappers = options.rumConfiguration;
    }
  },
  DdSdkReactNative: { initialize: async () => undefined },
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

it('reports no request whose address holds a query, or may hold one', () => {
  const reported = (responseURL: string) =>
    mockMappers.resourceEventMapper({ resourceContext: { responseURL } }) !== null;
  const address = 'https://example.com/api/auth/forgot-password/';
  expect([address, `${address}?email=a%40example.com`, ''].map(reported)).toEqual([
    true,
    false,
    false,
  ]);
});

it('reports where an error came from, but no text that it was about', () => {
  const message = "Cannot create property 'id' on string 'My secret\nletter'";
  const line = '    at open (address at index.android.bundle:1:2345)';
  const stacktrace = `TypeError: ${message}\n${line}\n    at apply (native)`;
  const context = { during: 'Read a list', '_dd.error.raw': { message } };
  const reported = mockMappers.errorEventMapper({ message, stacktrace, context });
  expect(reported).toEqual({
    message: 'TypeError',
    stacktrace: line,
    context: { during: 'Read a list' },
  });
});
