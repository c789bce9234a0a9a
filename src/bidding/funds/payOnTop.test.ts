import type * as AuthModule from '@/core/auth';
import type * as OrdersModule from '@/core/orders';
import { testBackend } from '../../../scripts/testBackend';
import type * as PaymentModule from './payOnTop';

const backend = testBackend();
let Orders: typeof OrdersModule.Orders;
let payOnTop: typeof PaymentModule.payOnTop;

const ORDER = 40_344;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ Orders } = require('@/core/orders'));
  ({ payOnTop } = require('./payOnTop'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

it('does not take an earlier payment for this one, and pays once if the reply is lost', async () => {
  const path = /add-funds.$/;
  const added = () =>
    backend.state.orders
      .find(({ id }) => id === ORDER)
      ?.contract?.moves.filter(({ kind }) => kind === 'funds')
      .map(({ amount }) => amount);

  // An earlier payment whose end the user has not seen: the screen was left, or the app closed.
  await Orders.addFunds(ORDER, '12.50');
  backend.faults.add({ path, times: 1, drop: 'middle' });
  await payOnTop(ORDER, 'funds', '50');
  expect(added()).toEqual([1250, 5000]);

  backend.faults.add({ path, times: 1, cutAfterMs: 100, delayMs: 1000 });
  await payOnTop(ORDER, 'funds', '7');
  expect(added()).toEqual([1250, 5000, 700]);
});
