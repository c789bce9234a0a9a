import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as HookModule from './useLatestOutcome';

const mockSent: object[] = [];
jest.mock('@/core/tracking/sendEvent', () => ({
  sendEvent: (_name: string, fields: object) => void mockSent.push(fields),
}));

const backend = testBackend();

it.each([
  ['by the name that payments in time have', 'apple_pay', ['apple_pay']],
  ['not at all where payments in time are not counted either', false, []],
] as const)('a late payment is counted %s', async (_name, countedAs, gateways) => {
  const { useLatestOutcome } = require('./useLatestOutcome') as typeof HookModule;
  // The stream told of it before the screen was there.
  const row = { id: 7, transaction_type: 'deposit', amount: 2500, state: 'success' };
  backend.faults.add({ path: '/billing/transactions/', body: { objects: [row], total: 1 } });
  mockSent.length = 0;
  const end = { data: { state: 'pending' as const }, followed: { id: 7, countedAs } };
  const screen = await mountHook(() => useLatestOutcome(end));
  await until(() => screen.current?.state === 'success');
  expect(mockSent).toEqual(
    gateways.map((name) => expect.objectContaining({ deposit_gateway: name, value: 25 })),
  );
  screen.unmount();
});
