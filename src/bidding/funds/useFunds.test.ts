import type * as AuthModule from '@/core/auth';
import type * as OrdersModule from '@/core/orders';
import type { Order } from '@/core/records/order';
import type * as PayModule from '@/core/saving/payOnce';
import { Storage } from '@/core/storage';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as FundsModule from './useFunds';

jest.mock('@/ui/confirm', () => ({ userConfirms: async () => false }));

const backend = testBackend();
let useFunds: typeof FundsModule.useFunds;

const ORDER = { id: 40_344 } as Order;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ useFunds } = require('./useFunds'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

it('pays a deposited amount once, and only if the balance covers it', async () => {
  const done = jest.fn();
  const refreshBalance = async () => undefined;
  const screen = await mountHook(() =>
    useFunds({ order: ORDER, type: 'funds', refreshBalance, done }),
  );
  await screen.current.payAmount('2900');
  await until(() => (screen.current.missing ?? 0) > 0);

  await Promise.all([screen.current.payAmount('10'), screen.current.payAmount('10')]);
  expect(done.mock.calls).toEqual([['10', true]]);
  const paid = backend.requests.filter(({ path }) => path.endsWith('/add-funds/'));
  expect(paid).toHaveLength(1);
  screen.unmount();
});

it('asks for no deposit if the payment went through before the app was closed', async () => {
  const { Orders } = require('@/core/orders') as typeof OrdersModule;
  const { recallPayments } = require('@/core/saving/payOnce') as typeof PayModule;
  await Orders.addFunds(ORDER.id, '3');
  const left = { paymentKey: `funds-${ORDER.id}-3`, sentAt: Date.now() - 295_000, before: [] };
  await Storage.storeData('payments', JSON.stringify([left]));
  await recallPayments();
  const done = jest.fn();
  const refreshBalance = async () => undefined;
  const screen = await mountHook(() =>
    useFunds({ order: ORDER, type: 'funds', refreshBalance, done }),
  );
  screen.current.change('3');
  expect(await screen.current.askDeposit()).toBeUndefined();
  expect(done.mock.calls).toEqual([['3', false]]);
  screen.unmount();
});
