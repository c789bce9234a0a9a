import type * as AuthModule from '@/core/auth';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { balanceOf } from '../../backend/money/balance';
import { accountById } from '../../backend/server/world';
import { testBackend } from '../../scripts/testBackend';
import type { DepositAim } from './depositAim';
import type * as MissingModule from './missingMoney';

const BIDDING = 40_340;
const RUNNING = { id: 40_344 } as Order;

const backend = testBackend();
let missingMoney: typeof MissingModule.missingMoney;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ missingMoney } = require('./missingMoney'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

function openBid() {
  const row = backend.state.bids.find(
    ({ order_id, writerId }) => order_id === BIDDING && writerId === backend.accounts.writer.id,
  );
  const customer = accountById(backend, backend.accounts.customer.id);
  if (!row || !customer) throw new Error('Nobody has bid');
  row.price = balanceOf(customer) + 700;
  return row;
}
const hire = ({ id, price }: Pick<OrderBid, 'id' | 'price'>): DepositAim => {
  return { order_type: 'bid', order: BIDDING, bid: { id, price } as OrderBid };
};

it('is what a hire costs beyond the balance, as long as the customer knows the price', async () => {
  const bid = openBid();
  expect(await missingMoney(hire(bid))).toBe(700);
  expect(await missingMoney(hire({ ...bid, price: bid.price - 500 }))).toBe(0);
  bid.status = 'CANCELED';
  expect(await missingMoney(hire(bid))).toBe(0);
  backend.faults.add({ path: /approve/, drop: 'before' });
  await expect(missingMoney(hire(bid))).rejects.toBeDefined();
});

it('is what a larger size costs, until another phone has bought it', async () => {
  const { price } = openBid();
  const order = backend.state.orders.find(({ id }) => id === RUNNING.id);
  if (!order) throw new Error('There is no such order');
  const { quantity } = order;
  const size = { order: { ...RUNNING, quantity }, editSize: 1, extraPrice: price / 100 };
  expect(await missingMoney({ order_type: 'bid', ...size })).toBe(700);
  order.quantity += 1;
  expect(await missingMoney({ order_type: 'bid', ...size })).toBe(0);
});

it('is what added funds cost beyond the balance, and undefined without a purpose', async () => {
  const { price } = openBid();
  const extra = String(price / 100);
  expect(await missingMoney({ order_type: 'funds', order: RUNNING, extra })).toBe(700);
  expect(await missingMoney({ order_type: 'funds', order: RUNNING, extra: '1' })).toBe(0);
  expect(await missingMoney({})).toBeUndefined();
});
