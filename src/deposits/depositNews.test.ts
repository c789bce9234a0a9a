import { signedOut } from '@/core/auth/session';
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

const paid = (): DepositOutcome => ({ id, state: 'success', amount: 2500, gateway: 'solid' });
const say = (payload: object) =>
  Ws.message.next({ stream: 'deposit_callback', payload: { ...paid(), ...payload } });

it.each([
  ['one of a wallet', 'apple_pay', 1, 1],
  ['one by a card that analytics leave out', undefined, 1, 0],
  ['one of another phone', 'none', 0, 0],
])('a phone tells the end of its own deposits once: %s', (_whose, gateway, told, counted) => {
  if (gateway !== 'none') news.followDeposit({ id, gateway });
  say({ state: 'pending' });
  expect([mockTold, mockCounted]).toEqual([[], []]);
  say({ id: String(id) });
  say({});
  expect(mockTold).toEqual(Array(told).fill('Your payment has come in'));
  const count = { deposit_gateway: gateway, value: 25, deposit_state: 'Success' };
  expect(mockCounted).toEqual(Array(counted).fill(expect.objectContaining(count)));
});

it.each([
  ['success', ['Your payment has come in'], 'Success'],
  ['error', [], 'Fail'],
])('a deposit that was given up causes an alert only if paid: %s', (state, told, deposit_state) => {
  news.followDeposit({ id, gateway: 'mcb' });
  news.giveUpDeposit(id);
  say({ state });
  expect(mockTold).toEqual(told);
  expect(mockCounted).toEqual([expect.objectContaining({ deposit_state })]);
});

it.each([
  ['the stream', () => Ws.reopened.next()],
  [
    'the app',
    () => {
      // Acts like a restart of the app: the memory is empty, what is stored stays.
      signedOut.next();
      stop();
      stop = news.followDeposits();
    },
  ],
])(
  'a deposit that ended while %s was away is found among the transactions',
  async (_, comeBack) => {
    const rows = [id, id + 1000].map((each) => ({ ...paid(), id: each }));
    backend.faults.add({
      path: '/billing/transactions/',
      times: 1,
      body: { objects: rows, total: 2 },
    });
    news.followDeposit({ id });
    comeBack();
    await until(() => mockTold.length > 0);
    expect(mockTold).toEqual(['Your payment has come in']);
  },
);
