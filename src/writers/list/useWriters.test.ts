import type * as AuthModule from '@/core/auth';
import { appEvents } from '@/core/live/appEvents';
import type * as SocketModule from '@/core/live/socket';
import type { Order } from '@/core/records/order';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as HookModule from './useWriters';

const order = { id: 40_357 } as Order;
const WEEK_MS = 7 * 86_400_000;

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Ws: typeof SocketModule.Ws;
let useWriters: typeof HookModule.useWriters;
let close = () => {};

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  ({ Ws } = require('@/core/live/socket'));
  ({ useWriters } = require('./useWriters'));
});
beforeEach(async () => {
  backend.reset();
  await Auth.login(backend.accounts.customer);
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
});
afterEach(() => close());

async function open(kind: Parameters<typeof useWriters>[0]) {
  const screen = await mountHook(() => useWriters(kind));
  close = screen.unmount;
  await until(() => screen.current.list.rows !== undefined);
  return screen;
}

/** The query of the last list of writers, without its page. */
function asked() {
  const lists = backend.requests.filter(({ path }) => path.endsWith('/writers/'));
  const { skip: _, limit: __, ...query } = lists.at(-1)?.query as Record<string, string>;
  return query;
}
const saved = () => backend.state.viewTemplates.map(({ props }) => props);

it('starts the list of an order with the activity that the customer has saved', async () => {
  const first = await open({ status: 'all', order });
  expect(asked()).toEqual({ filter: 'all', ordering: 'availability' });
  await first.current.filterByActivity({ activity: 'is_online', saveDefault: false });
  expect(asked()).toMatchObject({ filter: 'all', is_online: 'true' });
  expect(saved()).toEqual([]);
  await first.current.filterByActivity({ activity: 'this_week', saveDefault: true });
  await until(() => saved().length === 1);
  close();

  const again = await open({ status: 'all', order });
  expect(again.current.activity).toBe('this_week');
  const { last_seen_after = '', ...query } = asked();
  expect(query).toEqual({ list: 'all', filter: 'all', ordering: 'availability' });
  const since = Date.now() - Date.parse(last_seen_after.replace(' ', 'T'));
  expect(Math.abs(since - WEEK_MS)).toBeLessThan(5_000);

  await again.current.filterByActivity({ filter: 'all', saveDefault: true, reset: true });
  await until(() => saved()[0]?.filter === 'all');
  expect(saved()).toHaveLength(1);
  await until(() => again.current.activity === undefined);
});

it('narrows the favourites by a subject; a filter that fails leaves the one before marked', async () => {
  const writers = await open({ status: 'my' });
  expect(asked()).toEqual({ list: 'my', ordering: 'rating', external_api: 'false' });
  await writers.current.filterBySubject('subjects=77', [77]);
  expect(asked()).toEqual({ list: 'my', filter: 'subjects=77' });
  backend.faults.add({ path: '/writers/', times: 1, status: 503 });
  await writers.current.filterBySubject(null);
  expect(writers.current.subject).toBe(77);
  await writers.current.filterBySubject(null);
  expect(asked()).toEqual({ list: 'my' });
  await until(() => writers.current.subject === undefined);
});

it('knows at once whom the customer has invited or blocked elsewhere', async () => {
  const screen = await open({ status: 'all', order });
  const [one, other, third] = screen.current.list.rows ?? [];
  if (!one || !other || !third) throw new Error('No writers');
  const row = (id: number) => screen.current.list.rows?.find((writer) => writer.id === id);
  appEvents.emit('writers:INVITED', { order: order.id, writer: one.id, invited: true });
  appEvents.emit('writers:INVITED', { order: order.id + 1, writer: other.id, invited: true });
  const onOtherPhone = (state: 'OPENED' | 'APPROVED' | 'DECLINED') => {
    const object = { order_id: order.id, executor: third, state };
    Ws.message.next({ stream: 'bid', payload: { event: 'invite', object } });
  };
  onOtherPhone('OPENED');
  onOtherPhone('APPROVED');
  appEvents.emit('writers:MARKED', other.id, { is_blocked: true });
  await until(() => row(other.id)?.is_blocked === true);
  expect(row(third.id)?.invited).toBe(true);
  expect(row(one.id)).toMatchObject({ invited: true, hide: true });
  expect(row(other.id)).toMatchObject({ invited: false });
  onOtherPhone('DECLINED');
  await until(() => row(third.id)?.invited === false);
});
