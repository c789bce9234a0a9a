import type * as SocketModule from '@/core/live/socket';
import type { DepositOutcome } from '@/core/records/billing';
import { until } from '../../backend/server/until';
import { testBackend } from '../../scripts/testBackend';
import type * as NewsModule from './depositNews';

const mockTold: string[] = [];
const mockCounted: unknown[] = [];
jest.mock('@/platform/screen/alert', () => ({
  showAlert: (title: string) => void mockTold.push(title),
}));
jest.mock('@/core/tracking/sendEvent', () => ({
  sendEvent: (_name: string, fields: object) => void mockCounted.push(fields),
}));

const backend = testBackend();
let news: typeof NewsModule;
let Ws: typeof SocketModule.Ws;
let stop: () => void;

beforeAll(() => {
  ({ Ws } = require('@/core/live/socket'));
  news = require('./depositNews');
  stop = news.followDeposits();
});
afterAll(() => stop());

let id = 0;
beforeEach(() => {
  id += 1;
  mockTold.length = 0;
  mockCounted.length = 0;
});

const paid = (gateway?: string): DepositOutcome => ({
  id,
  state: 'success',
  amount: 2500,
  gateway,
});
const say = (payload: DepositOutcome) => Ws.message.next({ stream: 'deposit_callback', payload });

it.each([
  [
    'mcb',
    [expect.objectContaining({ deposit_gateway: 'mcb', value: 25, deposit_state: 'Success' })],
  ],
  ['solid', []],
])(
  'the end of a deposit that no screen waits for is told and counted once: %s',
  (gateway, counted) => {
    say({ ...paid(gateway), state: 'pending' });
    expect([mockTold, mockCounted]).toEqual([[], []]);
    say(paid(gateway));
    say(paid(gateway));
    expect(mockTold).toEqual(['Your payment has come in']);
    expect(mockCounted).toEqual(counted);
  },
);

it('the screen that waits hears the end in place of the user, who knows it from then on', () => {
  const heard: unknown[] = [];
  const leave = news.hearDeposit(id, ({ state }) => heard.push(state));
  say({ ...paid(), id: String(id) as never });
  leave();
  say(paid());
  expect([heard, mockTold]).toEqual([['success'], []]);
});

it.each([
  ['success', ['Your payment has come in']],
  ['error', []],
])('who has canceled a deposit is told only if it is paid all the same: %s', (state, told) => {
  news.hasSeen(id, { state: 'error' });
  say({ ...paid(), state });
  expect(mockTold).toEqual(told);
});

it('a deposit that ended while the stream was away is found among the transactions', async () => {
  const rows = [id, id + 1000].map((each) => ({
    ...paid(),
    id: each,
    transaction_type: 'deposit',
  }));
  backend.faults.add({ path: '/billing/transactions/', body: { objects: rows, total: 2 } });
  news.hasSeen(id, { state: 'pending' });
  Ws.reopened.next();
  await until(() => mockTold.length > 0);
  expect(mockTold).toEqual(['Your payment has come in']);
});
