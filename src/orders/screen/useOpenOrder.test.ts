import type * as AuthModule from '@/core/auth';
import type * as EventsModule from '@/core/live/appEvents';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as HookModule from './useOpenOrder';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const backend = testBackend();

test('a change to one order is not written over another that is open below it', async () => {
  const { Auth }: typeof AuthModule = require('@/core/auth');
  const { appEvents }: typeof EventsModule = require('@/core/live/appEvents');
  const { useOpenOrder }: typeof HookModule = require('./useOpenOrder');
  const { id: customer, email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
  const own = backend.state.orders.filter(
    ({ customerId, status }) => customerId === customer && status === 'IN_PROGRESS',
  );
  const [below = 0, above = 0] = own.map(({ id }) => id);

  const screens = await Promise.all(
    [below, above].map((id) => mountHook(() => useOpenOrder(id, () => undefined))),
  );
  await until(() => screens.every(({ current }) => current.record));
  appEvents.emit('handleChanges', { id: above, topic: 'Tides' });
  await until(() => screens[1]?.current.record?.topic === 'Tides');
  expect(screens[0]?.current.record).toMatchObject({ id: below, topic: own[0]?.topic });
  screens.forEach(({ unmount }) => unmount());
});
