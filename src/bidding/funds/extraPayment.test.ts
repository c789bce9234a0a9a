import type * as AuthModule from '@/core/auth';
import { testBackend } from '../../../scripts/testBackend';
import type * as PaymentModule from './extraPayment';

const backend = testBackend();
let extraPayment: typeof PaymentModule.extraPayment;

const ORDER = 40_344;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ extraPayment } = require('./extraPayment'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const added = () =>
  backend.state.orders
    .find(({ id }) => id === ORDER)
    ?.contract?.moves.filter(({ kind }) => kind === 'funds')
    .map(({ amount }) => amount);

it('pays once, however often the connection breaks', async () => {
  const pay = extraPayment(ORDER, 'funds');
  const answer = { method: 'POST', path: /add-funds.$/, times: 1 } as const;
  const order = { method: 'GET', path: `/order/${ORDER}/` };

  backend.faults.add({ ...answer, drop: 'middle' });
  expect(await pay('12.50')).toBe('12.50');
  expect(added()).toEqual([1250]);

  // The order cannot be read after the payment either.
  backend.faults.add({ ...answer, drop: 'middle', delayMs: 300 });
  const lost = pay('5');
  setTimeout(() => backend.faults.add({ ...order, drop: 'before' }), 150);
  await expect(lost).rejects.toBeDefined();
  backend.faults.clear();
  expect(await pay('6')).toBe('5');
  expect(added()).toEqual([1250, 500]);

  backend.faults.add({ ...answer, drop: 'before' });
  await expect(pay('7')).rejects.toBeDefined();
  expect(await pay('7')).toBe('7');
  expect(added()).toEqual([1250, 500, 700]);
});
