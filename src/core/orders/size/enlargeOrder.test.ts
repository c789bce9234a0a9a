import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type * as EnlargeModule from './enlargeOrder';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let enlarge: typeof EnlargeModule;

const ORDER = 40_344;

beforeAll(() => {
  ({ Auth } = require('../../auth'));
  enlarge = require('./enlargeOrder');
});
beforeEach(async () => {
  backend.reset();
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

it('buys pages once, whatever another press or phone has bought meanwhile', async () => {
  const order = backend.state.orders.find(({ id }) => id === ORDER);
  if (!order) throw new Error('No order');
  const former = order.quantity;
  const bought = () => order.contract?.moves.filter(({ kind }) => kind === 'quantity');

  const press = () => enlarge.enlargeOrder(ORDER, former, 1);
  await Promise.all([press(), press()]);
  expect(await press()).toMatchObject({ quantity: former + 1 });
  await expect(enlarge.enlargeOrder(ORDER, former, 2)).rejects.toBe(enlarge.outdatedSize);
  expect(order.quantity).toBe(former + 1);
  expect(bought()).toHaveLength(1);
});
