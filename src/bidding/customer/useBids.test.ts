import type * as SocketModule from '@/core/live/socket';
import type { OrderBid } from '@/core/records/bid';
import type { BidStreamPayload } from '@/core/records/frames';
import type { Order } from '@/core/records/order';
import { type Backend, startBackend } from '../../../backend';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { type BidsTab, INVITATIONS } from './bidsTab';
import type * as HookModule from './useBids';

const order = { id: 7 } as Order;

let backend: Backend;
let Ws: typeof SocketModule.Ws;
let useBids: typeof HookModule.useBids;
let close = () => {};

beforeAll(async () => {
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  ({ Ws } = require('@/core/live/socket'));
  ({ useBids } = require('./useBids'));
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());
afterEach(() => close());

async function open(tab: BidsTab, path: string, objects: object[]) {
  backend.faults.add({ path, body: { objects, badges: {} } });
  const screen = await mountHook(() => useBids(order, tab, 'rating'));
  close = screen.unmount;
  await until(() => screen.current.rows !== undefined);
  return screen;
}
const hear = (event: BidStreamPayload['event'], object: Partial<OrderBid>) =>
  Ws.message.next({ stream: 'bid', payload: { event, object: { order_id: 7, ...object } } });

it('keeps bids and invitations of the same number apart', async () => {
  const screen = await open(INVITATIONS, '/order/bid/7/invites/', [
    { id: 5, state: 'OPENED', executor: { id: 1 } },
    { id: 6, state: 'APPROVED', executor: { id: 2 }, bid: { id: 5, price: 100 } },
  ]);
  hear('edit', { id: 5, price: 200 });
  await until(() => screen.current.rows?.[1]?.price === 200);
  hear('invite', { id: 5, invite_id: 5, is_read: true });
  await until(() => screen.current.rows?.[0]?.is_read === true);
  expect(screen.current.rows).toMatchObject([
    { id: 5, invite_id: 5, is_invitation: true, state: 'OPENED', executor: { id: 1 } },
    { id: 5, invite_id: 6, is_invitation: true, state: 'APPROVED', price: 200 },
  ]);
  expect(screen.current.rows?.[0]?.price).toBeUndefined();
  expect(screen.current.rows?.[1]?.is_read).toBeUndefined();
});

it('changes the rows that a frame is about, counts the rest, and shows bids taken back last', async () => {
  const screen = await open(0, '/order/customer/7/bids/', [
    { id: 1 },
    { id: 2 },
    { id: 3 },
    { id: 4, executor: null },
  ]);
  hear('edit', { id: 1, cancel_status: 'BID_CANCELED' });
  hear('edit', { id: 2, order_id: 8, price: 1 });
  hear('edit', { id: 99 });
  hear('new', { id: 10, order_id: 8 });
  // The second one is among the rows already.
  for (const id of [11, 2, 12, 13, 14]) hear('new', { id });
  await until(() => screen.current.newBids.length === 4);
  expect(screen.current.newBids.map(({ id }) => id)).toEqual([11, 12, 13, 14]);
  expect(screen.current.rows).toEqual([
    { id: 2 },
    { id: 3 },
    { id: 1, order_id: 7, cancel_status: 'BID_CANCELED' },
  ]);
  await screen.current.list.pager.load();
  await until(() => screen.current.newBids.length === 0);
});
