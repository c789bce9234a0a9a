import type * as OrdersModule from '..';
import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type { HirePreview, OrderBid } from '../../records/bid';
import type { Order } from '../../records/order';
import type { StartedContract } from './hireBy';
import type * as StartModule from './startContract';
import type * as TextModule from './startedText';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Orders: typeof OrdersModule.Orders;
let startContract: typeof StartModule.startContract;
let startedText: typeof TextModule.startedText;

const ORDER = 40_340;

beforeAll(async () => {
  ({ Auth } = require('../../auth') as typeof AuthModule);
  ({ Orders } = require('..'));
  ({ startContract } = require('./startContract'));
  ({ startedText } = require('./startedText'));
});
beforeEach(async () => {
  backend.reset();
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

/** A bid of the writer, and what the customer is told of its costs. */
async function openBid() {
  const row = backend.state.bids.find(
    ({ order_id, writerId }) => order_id === ORDER && writerId === backend.accounts.writer.id,
  );
  const seen = row && (await Orders.getApproveData(row.id));
  if (!seen) throw new Error('The writer has not bid');
  return { row, seen, bid: { id: row.id, executor: { id: row.writerId } } as OrderBid };
}
const order = { id: ORDER } as Order;

it('hires only at the price that the customer has seen, and only once', async () => {
  const contract = () => backend.state.orders.find(({ id }) => id === ORDER)?.contract;
  const { row, seen, bid } = await openBid();
  row.price += 1_000;
  const now = await startContract(bid, order, seen);
  expect(now).toMatchObject({ contract_total_amount: row.price });
  expect(contract()).toBeNull();

  backend.faults.add({ method: 'PUT', path: /approve/, times: 1, drop: 'middle' });
  const result = await startContract(bid, order, now as HirePreview);
  expect(result).toMatchObject({ order: ORDER });
  // The server refuses a second press, but the writer is hired: that is what was asked for.
  expect(await startContract(bid, order, now as HirePreview)).toMatchObject({ order: ORDER });
  expect(contract()?.moves).toMatchObject([{ kind: 'price', amount: row.price }]);
});

it('fails when another writer has been hired meanwhile', async () => {
  const { bid, seen } = await openBid();
  const rival = backend.state.bids.find(
    ({ order_id, writerId }) => order_id === ORDER && writerId !== bid.executor.id,
  );
  if (!rival) throw new Error('Nobody else has bid');
  rival.confirmed = true;
  backend.faults.add({ method: 'PUT', path: `/order/bid/${bid.id}/approve/`, drop: 'before' });
  await Orders.handleBidAction(rival.id, 'approve');
  await expect(startContract(bid, order, seen)).rejects.toBeDefined();
});

it('says so when a writer raises the bid while being hired', async () => {
  const { row, seen, bid } = await openBid();
  backend.faults.add({ method: 'PUT', path: /approve/, times: 1, delayMs: 200 });
  const hiring = startContract(bid, order, seen);
  await until(() => backend.requests.at(-1)?.method === 'PUT');
  row.price += 1_000;
  const text = startedText((await hiring) as StartedContract, seen.contract_total_amount);
  expect(text).toMatch(/costs \$\d+\.00, not/);
});
