import type * as AuthModule from '@/core/auth';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import type { Order } from '@/core/records/order';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as FundsModule from './useFunds';

const backend = testBackend();
let useFunds: typeof FundsModule.useFunds;

const ORDER = { id: 40_344 } as Order;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ useFunds } = require('./useFunds'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

it('pays by itself after a deposit for its own order, and not after one for another', async () => {
  const done = jest.fn();
  const refreshBalance = async () => undefined;
  const screen = await mountHook(() =>
    useFunds({ order: ORDER, type: 'funds', refreshBalance, done }),
  );
  screen.current.change('10');
  await until(() => screen.current.isReady);
  appEvents.emit('addFunds', 40_342);
  await later(1500);
  expect(screen.current.isReady).toBe(true);

  appEvents.emit('addFunds', ORDER.id);
  await until(() => done.mock.calls.length === 1);
  expect(done).toHaveBeenCalledWith('10');
  screen.unmount();
});
