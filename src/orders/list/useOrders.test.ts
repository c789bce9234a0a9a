import type * as AuthModule from '@/core/auth';
import type * as SocketModule from '@/core/live/socket';
import type { SocketFrame } from '@/core/records/frames';
import { placeBid } from '../../../backend/orders/bids';
import { until } from '../../../backend/server/until';
import { accountById } from '../../../backend/server/world';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as HookModule from './useOrders';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Ws: typeof SocketModule.Ws;
let useOrders: typeof HookModule.useOrders;
let close = () => {};

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  ({ Ws } = require('@/core/live/socket'));
  ({ useOrders } = require('./useOrders'));
});
afterEach(() => close());

async function open(person: 'customer' | 'writer', start: HookModule.OrderListStart) {
  const { email, password } = backend.accounts[person];
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  const screen = await mountHook(() => useOrders(start));
  close = screen.unmount;
  await until(() => screen.current.rows !== undefined);
  const rowAt = (index: number) => {
    const row = screen.current.rows?.[index];
    if (!row) throw new Error(`No row ${index}`);
    return row;
  };
  return { screen, rowAt };
}

const hear = (frame: SocketFrame) => Ws.message.next(frame);

it('writes a bid into the order that it belongs to, whatever its own number is', async () => {
  const { screen, rowAt } = await open('writer', { status: 'bidding', defaultFilter: 'all' });
  const [first, second] = [rowAt(0), rowAt(1)];
  const object = { id: first.id, order_id: second.id, status: 'CANCELED' } as const;
  hear({ stream: 'bid', payload: { event: 'edit', object } });
  await until(() => rowAt(1).bid?.status === 'CANCELED');
  expect(rowAt(0)).toBe(first);
  expect(rowAt(1)).toMatchObject({ status: 'BIDDING', bid: { percent: second.bid?.percent } });

  hear({ stream: 'order', payload: { event: 'remove_from_saved', order_id: first.id } });
  await until(() => rowAt(0).id === second.id);
  hear({ stream: 'bid', payload: { event: 'new', object: { ...object, order_id: 1 } } });
  await until(() => screen.current.news.keys.length === 1);
});

it('counts each new order once, and not any more when it has gone', async () => {
  const start = { status: 'available', defaultFilter: 'all', defaultSort: 'new_first' } as const;
  const { screen, rowAt } = await open('writer', start);
  const known = rowAt(0);
  const tell = (id: number, fields = {}) =>
    hear({
      stream: 'order',
      payload: { event: 'new', state: 'available', object: { id, ...fields } },
    });
  tell(1);
  tell(1);
  tell(2);
  tell(known.id, { topic: 'Changed' });
  await until(() => screen.current.news.keys.length === 2 && rowAt(0).topic === 'Changed');
  hear({
    stream: 'order',
    payload: { event: 'canceled', object: { id: 1, is_list_hidden: true } },
  });
  await until(() => screen.current.news.keys.length === 1);
  await screen.current.pager.load();
  await until(() => screen.current.news.keys.length === 0);
});

it("counts other people's bids on a customer's order, and shows none as their own", async () => {
  const { rowAt } = await open('customer', { status: 'opened', defaultSort: '-create_date' });
  const { id, bid, bids_count = 0 } = rowAt(0);
  const order = backend.state.orders.find((row) => row.id === id)!;
  const writer = accountById(backend, backend.accounts.writer.id)!;
  const { writerId: _, ...object } = placeBid(backend, order, writer, 9_000);
  hear({ stream: 'bid', payload: { event: 'new', object } });
  await until(() => rowAt(0).bids_count === bids_count + 1);
  expect(rowAt(0).bid).toEqual(bid);
});

it('reads the list again for an order that has just come into it', async () => {
  const { screen, rowAt } = await open('writer', {
    status: 'in_progress',
    defaultSort: 'deadline',
  });
  const count = screen.current.rows?.length ?? 0;
  const asked = () => backend.requests.filter(({ path }) => path.endsWith('/list/')).length;
  const before = asked();
  const tell = (id: number, status_change_date?: string) =>
    hear({
      stream: 'order',
      payload: { event: 'new', object: { id, status: 'IN_PROGRESS', status_change_date } },
    });
  // This order changed long ago, so it belongs to a page that is not loaded yet.
  tell(1, '2001-01-01T00:00:00.000Z');
  backend.state.orders.find(({ id }) => id === rowAt(0).id)!.topic = 'Read again';
  await new Promise((resolve) => setTimeout(resolve, 1100));
  expect(asked()).toBe(before);
  tell(2, new Date().toISOString());
  tell(2, new Date().toISOString());
  await until(() => rowAt(0).topic === 'Read again');
  expect(asked()).toBe(before + 1);
  expect(screen.current.rows).toHaveLength(count);
});

it('takes in what happens to orders while their page is on its way', async () => {
  const start = { status: 'available', defaultFilter: 'all', defaultSort: 'new_first' } as const;
  const { screen, rowAt } = await open('writer', start);
  const { id, bid } = rowAt(0);
  backend.faults.add({ path: /list/, times: 1, delayMs: 200 });
  const reading = screen.current.pager.load();
  hear({ stream: 'order', payload: { object: { id, topic: 'Changed on the way' } } });
  // A frame with only some fields of a bid, for a row without a bid.
  const object = { order_id: id, price: 100 };
  hear({ stream: 'bid', payload: { event: 'edit', object } });
  await reading;
  await until(() => rowAt(0).topic === 'Changed on the way');
  expect(rowAt(0).bid).toEqual(bid);
  expect(screen.current.news.keys).toEqual([]);
});
