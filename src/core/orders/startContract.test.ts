import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type { HirePreview, OrderBid } from '../records/bid';
import type { Order } from '../records/order';
import type { StartedContract } from './hireBy';
import { startedText } from './startedText';
import type * as OrdersModule from '.';
import type * as StartModule from './startContract';

const backend = testBackend();
let Orders: typeof OrdersModule.Orders;
let startContract: typeof StartModule.startContract;

const ORDER = 40_340;

beforeAll(async () => {
  const { Auth } = require('../auth') as typeof AuthModule;
  ({ Orders } = require('.'));
  ({ startContract } = require('./startContract'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

it('hires at the price that was seen only, and once when the answer is lost', async () => {
  const contract = () => backend.state.orders.find(({ id }) => id === ORDER)?.contract;
  const own = backend.state.bids.find(
    ({ order_id, writerId }) => order_id === ORDER && writerId === backend.accounts.writer.id,
  );
  if (!own) throw new Error('The writer has not bid');
  const bid = { id: own.id, executor: { id: own.writerId } } as OrderBid;
  const seen = await Orders.getApproveData(own.id);
  if (!seen) throw new Error('No preview');

  own.price += 1_000;
  const order = { id: ORDER } as Order;
  const now = await startContract(bid, order, seen);
  expect(now).toMatchObject({ contract_total_amount: own.price });
  expect(contract()).toBeNull();

  backend.faults.add({ method: 'PUT', path: /approve/, times: 1, drop: 'middle' });
  const result = await startContract(bid, order, now as HirePreview);
  expect(result).toMatchObject({ order: ORDER });
  expect(contract()?.moves).toMatchObject([{ kind: 'price', amount: own.price }]);

  // The writer raises his bid while a request to hire him is on its way.
  backend.reset();
  const again = backend.state.bids.find(({ id }) => id === own.id);
  const agreed = again?.price ?? 0;
  backend.faults.add({ method: 'PUT', path: /approve/, times: 1, delayMs: 200 });
  const hiring = startContract(bid, order, { ...seen, contract_total_amount: agreed });
  await until(() => backend.requests.at(-1)?.method === 'PUT');
  if (again) again.price += 1_000;
  expect(startedText((await hiring) as StartedContract, agreed)).toMatch(/costs \$\d+\.00, not/);
});
