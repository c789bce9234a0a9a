import type * as OrdersModule from '..';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type { Order } from '../../records/order';
import type * as CopyModule from './copyOrder';

const backend = testBackend();
let Orders: typeof OrdersModule.Orders;
let copyOrder: typeof CopyModule.copyOrder;
let order: Order;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../../auth');
  ({ Orders } = require('..'));
  ({ copyOrder } = require('./copyOrder'));
  const { email, password, id } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
  const row = backend.state.orders.find(
    ({ customerId, status }) => customerId === id && status === 'CANCELED',
  );
  if (row) order = await Orders.getOrder(row.id);
});

it('a copy is made once, though it is asked for again while the server works on it', async () => {
  const there = backend.state.orders.length;
  backend.faults.add({ path: /duplicate/, times: 1, cutAfterMs: 50, delayMs: 300 });
  const [copy, second] = await Promise.all([copyOrder(order), copyOrder(order)]);
  expect(second.id).toBe(copy.id);
  expect(copy).toMatchObject({ status: 'DRAFT', topic: order.topic });
  expect(backend.state.orders).toHaveLength(there + 1);

  // Once the customer has changed the copy, copying again makes another one.
  await Orders.updateDraft({ topic: 'Something else' }, copy.id);
  backend.faults.add({ path: /duplicate/, times: 1, drop: 'middle' });
  expect((await copyOrder(order)).id).not.toBe(copy.id);
  expect(backend.state.orders).toHaveLength(there + 2);
});
