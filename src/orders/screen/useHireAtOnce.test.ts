import type * as AuthModule from '@/core/auth';
import { flashes } from '@/core/failures/flash';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as HookModule from './useHireAtOnce';

const opened: unknown[] = [];
const mockNavigate = (name: string) => opened.push(name);
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ setOptions: () => undefined }),
}));
jest.mock('@/core/navigation', () => ({ navigate: (name: string) => mockNavigate(name) }));

const ORDER = 40_340;
const backend = testBackend();
let useHireAtOnce: typeof HookModule.useHireAtOnce;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('@/core/auth');
  ({ useHireAtOnce } = require('./useHireAtOnce'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const orderState = () => backend.state.orders.find(({ id }) => id === ORDER)?.status;

beforeEach(() => {
  opened.length = 0;
});

test('hires nobody who has raised the price since the deposit', async () => {
  const row = backend.state.bids.find(({ order_id }) => order_id === ORDER);
  const price = (row?.price ?? 0) - 500;
  const bid = { id: row?.id, price, executor: {} } as HookModule.HireAtOnceProps['bid'];
  const started = jest.fn();
  const hook = await mountHook(() => useHireAtOnce({ orderId: ORDER, bid, started }));
  await until(() => started.mock.calls.length > 0);
  hook.unmount();
  expect(started).toHaveBeenCalledWith();
  expect([orderState(), opened]).toEqual(['BIDDING', []]);
});

test('hires by the bid of an invitation; a refusal leads back to the orders', async () => {
  const bidId = backend.state.bids.find(({ order_id }) => order_id === ORDER)?.id ?? 0;
  // An invitation has a number of its own.
  const bid = { id: 1, bid: { id: bidId }, executor: {} } as HookModule.HireAtOnceProps['bid'];
  const results: unknown[] = [];
  const started = (result: unknown) => results.push(result);

  const first = await mountHook(() => useHireAtOnce({ orderId: ORDER, bid, started }));
  await until(() => results.length > 0);
  first.unmount();
  expect(results).toMatchObject([{ order: ORDER }]);
  expect([orderState(), opened]).toEqual(['IN_PROGRESS', []]);

  backend.faults.add({ path: /approve/, status: 400, body: { message: 'Too late' } });
  const said = new Promise((resolve) => flashes.subscribe(resolve));
  const second = await mountHook(() => useHireAtOnce({ orderId: ORDER, bid, started }));
  await said;
  second.unmount();
  expect([results.length, opened]).toEqual([1, ['OrdersList']]);
});
