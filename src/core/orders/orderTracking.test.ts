import type { session } from '../auth/session';
import type { Constants } from '../constants';
import type { Directory } from '../records/directory';
import type { Order } from '../records/order';
import type { User } from '../records/user';
import type { Mode } from '../settings/config';
import type * as Events from './orderTracking';

const DAY = 86_400_000;
const order = {
  id: 12,
  price: 3000,
  quantity: 4,
  product: 1,
  service: 0,
  deadline: new Date(Date.now() + 1.9 * DAY).toISOString(),
} as Order;

function load(MODE: Mode) {
  jest.resetModules();
  globalThis.__SETTINGS__ = { ...globalThis.__SETTINGS__, MODE };
  const logEvent = jest.fn(async (_name: string, _params?: object) => undefined);
  const attribute = jest.fn((_name: string, _params?: object) => undefined);
  jest.doMock('@/platform/measuring/analytics', () => ({ logEvent }));
  jest.doMock('@/platform/measuring/attribution', () => ({ logEvent: attribute }));
  const { orderTracking } = require('./orderTracking') as typeof Events;
  const { session: own } = require('../auth/session') as { session: typeof session };
  const constants = require('../constants') as { Constants: typeof Constants };
  own.user = { id: 5, role: 'customer' } as User;
  constants.Constants.constants = { types: [{ value: 1, title: 'Essay' }] } as Directory;
  return { orderTracking, logEvent, attribute };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

it.each([
  [true, ['purchase', 'FirstSale'], 'first_purchase'],
  [false, ['purchase', 'Rebill'], 'af_purchase'],
])('a hire counts as a purchase; the first one: %s', async (first_order, names, purchase) => {
  const { orderTracking, logEvent, attribute } = load('prod');
  await orderTracking.hireOrderAnalytics({ order: 12, price: 3000, first_order }, order);
  await new Promise(setImmediate);
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(names);
  expect(logEvent.mock.calls[0]?.[1]).toMatchObject({
    value: 30,
    deadline: '1',
    items: [{ item_name: 'Essay', price: '7.50', quantity: 4 }],
    customer_id: '5',
    payment_gateway: 'deposit',
  });
  expect(attribute.mock.calls.map(([name]) => name)).toContain(purchase);
});

it('reports no hire of a development build', async () => {
  const { orderTracking, logEvent, attribute } = load('local');
  await orderTracking.hireOrderAnalytics({ order: 12, price: 3000, first_order: true }, order);
  await new Promise(setImmediate);
  expect([logEvent, attribute].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

it('an unknown value of the directory costs one event and stops nobody', async () => {
  const { orderTracking, logEvent } = load('prod');
  await orderTracking.orderAnalytics('add_to_cart', null, { ...order, product: 99 });
  expect(logEvent).not.toHaveBeenCalled();
  await orderTracking.orderAnalytics('add_to_cart', null, order);
  expect(logEvent.mock.calls[0]?.[1]).toMatchObject({ screen_name: 'Draft', order_type: null });
});
