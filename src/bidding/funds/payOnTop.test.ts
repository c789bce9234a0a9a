import type * as AuthModule from '@/core/auth';
import { testBackend } from '../../../scripts/testBackend';
import type * as PaymentModule from './payOnTop';

const backend = testBackend();
let payOnTop: typeof PaymentModule.payOnTop;

const ORDER = 40_344;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ payOnTop } = require('./payOnTop'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const added = () =>
  backend.state.orders
    .find(({ id }) => id === ORDER)
    ?.contract?.moves.filter(({ kind }) => kind === 'funds')
    .map(({ amount }) => amount);

it('pays once, however often the connection breaks', async () => {
  const pay = (dollars: string) => payOnTop(ORDER, 'funds', dollars);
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
  expect(await pay('6')).toBe('5.00');
  expect(added()).toEqual([1250, 500]);

  backend.faults.add({ ...answer, drop: 'before' });
  await expect(pay('7')).rejects.toBeDefined();
  expect(await pay('7')).toBe('7');
  expect(added()).toEqual([1250, 500, 700]);
});
