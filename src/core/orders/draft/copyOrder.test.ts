import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import { connectionError } from '../../http/apiError';
import type { Order } from '../../records/order';
import type * as CopyModule from './copyOrder';

const backend = testBackend();
let copyOrder: typeof CopyModule.copyOrder;
let order: Order;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../../auth');
  ({ copyOrder } = require('./copyOrder'));
  const { email, password, id } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
  const row = backend.state.orders.find(
    ({ customerId, status }) => customerId === id && status === 'CANCELED',
  );
  order = { id: row?.id, topic: row?.topic } as Order;
});

const copies = () => backend.state.orders.filter(({ topic }) => topic === order.topic).length;

it('each wish for a copy makes one, also when its answer is lost', async () => {
  const there = copies();
  const first = await copyOrder(order);
  backend.faults.add({ path: /duplicate/, times: 1, drop: 'middle' });
  const second = await copyOrder(order);
  expect(second).toMatchObject({ status: 'DRAFT', topic: order.topic });
  expect(second?.id).not.toBe(first?.id);
  expect(copies()).toBe(there + 2);
});

it('when nobody can tell, the next press finds the copy', async () => {
  const there = copies();
  backend.faults.add({ path: /duplicate/, times: 1, delayMs: 100, drop: 'middle' });
  backend.requests.length = 0;
  const copying = expect(copyOrder(order)).rejects.toBe(connectionError);
  await until(() => backend.requests.some(({ path }) => path.includes('duplicate')));
  const mend = backend.faults.add({ path: /customer.list/, drop: 'before' });
  await copying;
  mend();
  await copyOrder(order);
  expect(copies()).toBe(there + 1);
});
