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

it.each([
  { what: 'pages', former: 8, added: 1, size: 9 },
  { what: '275 words', former: 1.1, added: 0.99091, size: 2.1 },
])('buys $what once, whatever is bought meanwhile', async ({ former, added, size }) => {
  const order = backend.state.orders.find(({ id }) => id === ORDER);
  if (!order) throw new Error('No order');
  order.quantity = former;
  const bought = () => order.contract?.moves.filter(({ kind }) => kind === 'quantity');

  const press = () => enlarge.enlargeOrder(ORDER, former, added);
  await Promise.all([press(), press()]);
  expect(await press()).toMatchObject({ quantity: size });
  await expect(enlarge.enlargeOrder(ORDER, former, 2)).rejects.toBe(enlarge.outdatedSize);
  expect(order.quantity).toBe(size);
  expect(bought()).toHaveLength(1);
});
