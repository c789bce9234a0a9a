import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type { OrderDraft } from '../../records/orderDraft';
import type { KeptOrder } from './keptOrder';
import type * as PlacingModule from './placeGuestOrder';

const backend = testBackend();
let placeGuestOrder: typeof PlacingModule.placeGuestOrder;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../../auth');
  ({ placeGuestOrder } = require('./placeGuestOrder'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const values: OrderDraft = {
  topic: 'Sleep',
  subject: 'Nursing',
  product: 1,
  service: 1,
  level: 2,
  language: 1,
  quantity: 2,
  space: 1,
  words_count: 550,
  number_of_sources: 1,
  style: 1,
  // The sign-up has taken a while.
  deadline: new Date(Date.now() + 2.9 * 3_600_000).toISOString(),
};
const placed = (name = values.topic) => backend.state.orders.filter(({ topic }) => topic === name);

it('places one order, however often it is asked and whatever fails on the way', async () => {
  const guest: KeptOrder = { values, files: [], uniqueId: 'b7c1' };
  const draftMade = (id: number) => (guest.draftId = id);
  backend.faults.add({ method: 'PUT', path: /bidding.create/, times: 1, status: 500 });
  expect(await placeGuestOrder({ ...guest, draftMade })).toMatchObject({ state: 'later' });
  expect(placed()).toMatchObject([{ status: 'DRAFT' }]);

  backend.faults.add({ method: 'PUT', path: /bidding.create/, times: 1, drop: 'middle' });
  const both = await Promise.all([placeGuestOrder(guest), placeGuestOrder(guest)]);
  expect(both).toMatchObject([{ state: 'placed' }, { state: 'placed' }]);
  expect(placed()).toMatchObject([{ status: 'BIDDING' }]);
  expect(Date.parse(placed()[0]?.deadline ?? '')).toBeGreaterThan(Date.now() + 3 * 3_600_000);
  const published = backend.requests.filter(({ path }) => path.startsWith('/order/bidding/create'));
  expect(published).toHaveLength(2);
});

it('leaves an order among the drafts when it costs something else than was agreed to', async () => {
  const guest = {
    values: { ...values, topic: 'Dreams' },
    files: [],
    uniqueId: 'b7c2',
    agreed: 100,
  };
  const { state, draft } = await placeGuestOrder(guest);
  const row = backend.state.orders.find(({ topic }) => topic === 'Dreams');
  expect([state, draft?.id, row?.status]).toEqual(['price', row?.id, 'DRAFT']);

  // The customer deletes it there: it must not come back.
  backend.state.orders = backend.state.orders.filter((other) => other !== row);
  const later = await placeGuestOrder({ ...guest, draftId: draft?.id });
  expect([later.state, placed('Dreams')]).toEqual(['gone', []]);
});

it('places no order whose deadline has passed before the visitor signed up', async () => {
  const passed = { ...values, topic: 'Naps', deadline: new Date(Date.now() - 1000).toISOString() };
  const { state } = await placeGuestOrder({ values: passed, files: [], uniqueId: 'b7c3' });
  expect([state, placed('Naps')]).toMatchObject(['outdated', [{ status: 'DRAFT' }]]);
});
