import type * as Session from '../auth/session';
import type { User } from '../records/user';
import type { Mode } from '../settings/config';
import type * as FeatureFlags from '../settings/featureFlags';
import type * as Analytics from './analytics';

const EXPERIMENT = {
  new_list: {
    defaultValue: 'old',
    rules: [{ key: 'list-test', variations: ['old', 'new'], weights: [0, 1] }],
  },
};

const log = jest.spyOn(console, 'log').mockImplementation(() => {});

function load(MODE: Mode) {
  jest.resetModules();
  log.mockClear();
  globalThis.__SETTINGS__ = { ...globalThis.__SETTINGS__, MODE };
  const logEvent = jest.fn((_name: string, _params?: object) => Promise.resolve());
  const attribute = jest.fn();
  jest.doMock('@/platform/measuring/analytics', () => ({ logEvent, sessionId: async () => '77' }));
  jest.doMock('@/platform/measuring/attribution', () => ({ logEvent: attribute }));
  const { push } = jest.requireActual<typeof Analytics>('./analytics');
  const { gb } = jest.requireActual<typeof FeatureFlags>('../settings/featureFlags');
  const { session } = jest.requireActual<typeof Session>('../auth/session');
  return { push, gb, session, logEvent, attribute };
}

it('sends an event unchanged to both services', async () => {
  const { push, logEvent, attribute } = load('prod');
  const params = { order_id: '12', amount: 7 };
  await push('place_order', params);
  expect(logEvent).toHaveBeenCalledWith('place_order', params);
  expect(attribute).toHaveBeenCalledWith('place_order', params);

  logEvent.mockRejectedValueOnce(new Error('refused'));
  await expect(push('place_order')).rejects.toThrow('refused');
});

it('sends and logs nothing in development builds', async () => {
  const { push, logEvent, attribute } = load('dev');
  await push('place_order', {});
  expect([logEvent, attribute, log].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0]);
});

it.each([
  ['somebody', { id: 5 } as User, { customer_id: '5' }],
  ['nobody', null, {}],
])('reports the experiment that %s sees', async (_who, user, identity) => {
  const { gb, session, logEvent } = load('prod');
  session.user = user;
  expect(gb.isOn('new_list')).toBe(false);

  await gb.setPayload({ features: EXPERIMENT });
  await gb.setAttributes({ id: 'device-1' });
  expect(gb.getFeatureValue('new_list', 'old')).toBe('new');
  await new Promise(setImmediate);
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledWith('experiment_id', {
    experiment_id: 'list-test:1',
    ga_client_id: '77',
    ...identity,
  });
});
