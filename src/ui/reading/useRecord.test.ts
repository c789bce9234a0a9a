import { flashes } from '@/core/failures/flash';
import type * as HttpModule from '@/core/http/httpClient';
import { appEvents } from '@/core/live/appEvents';
import type * as SocketModule from '@/core/live/socket';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as HookModule from './useRecord';

interface Order {
  id: number;
  status: string;
  topic?: string;
  price?: number;
}

const path = '/order/7/';

const backend = testBackend();
let HttpClient: typeof HttpModule.HttpClient;
let Ws: typeof SocketModule.Ws;
let useRecord: typeof HookModule.useRecord;
let close = () => {};

beforeAll(() => {
  ({ HttpClient } = require('@/core/http/httpClient'));
  ({ Ws } = require('@/core/live/socket'));
  ({ useRecord } = require('./useRecord'));
});
beforeEach(() => backend.reset());
afterEach(() => close());

const answer = (status: string, delayMs?: number) =>
  backend.faults.add({ path, times: 1, body: { id: 7, status }, delayMs });

async function open() {
  const screen = await mountHook(() =>
    useRecord<Order>(() => HttpClient.get<Order>(path), {
      reloadOn: ['profileUpdate'],
      keeps: ['topic'],
    }),
  );
  close = screen.unmount;
  const shows = (status: string) => until(() => screen.current.record?.status === status);
  return { screen, shows };
}

it('reads again after an event and after a gap in the stream, and never goes back', async () => {
  answer('OPENED');
  const { screen, shows } = await open();
  await shows('OPENED');
  answer('LATE', 150);
  const late = screen.current.load();
  answer('BIDDING');
  appEvents.emit('profileUpdate');
  await shows('BIDDING');
  await late;
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(screen.current.record?.status).toBe('BIDDING');
  answer('HIRED');
  Ws.reopened.next();
  await shows('HIRED');
  expect(backend.requests).toHaveLength(4);
});

it('keeps a change that the reply of a reading under way does not know', async () => {
  answer('OPENED');
  const { screen, shows } = await open();
  await shows('OPENED');
  answer('OPENED', 50);
  const reading = screen.current.load();
  screen.current.change({ status: 'CANCELED' });
  screen.current.change(({ status }) => ({ topic: `Was ${status}` }));
  await reading;
  await until(() => screen.current.record?.topic === 'Was CANCELED');
  expect(screen.current.record).toEqual({ id: 7, status: 'CANCELED', topic: 'Was CANCELED' });
});

it('drops what a reply leaves out, but for what is to stay', async () => {
  const body = { id: 7, status: 'OPENED', topic: 'Tides', price: 900 };
  backend.faults.add({ path, times: 1, body });
  const { screen, shows } = await open();
  await shows('OPENED');
  answer('BIDDING');
  await screen.current.load();
  await shows('BIDDING');
  expect(screen.current.record).toEqual({ id: 7, status: 'BIDDING', topic: 'Tides' });
});

it('says that it could not read, and keeps what is on the screen', async () => {
  const refuse = () =>
    backend.faults.add({ path, times: 1, status: 400, body: { message: 'Not now' } });
  refuse();
  const { screen, shows } = await open();
  await until(() => screen.current.failure !== undefined);
  answer('OPENED');
  await screen.current.load();
  await shows('OPENED');
  expect(screen.current.failure).toBeUndefined();

  const said = new Promise((resolve) => flashes.subscribe(resolve));
  refuse();
  await screen.current.load();
  expect(await said).toMatchObject({ text: 'Not now' });
  expect(screen.current.record?.status).toBe('OPENED');
});

it('asks again by itself when the connection is lost on the way to newer figures', async () => {
  answer('OPENED');
  const { screen, shows } = await open();
  await shows('OPENED');
  backend.faults.add({ path, times: 1, drop: 'before' });
  await screen.current.load();
  answer('HIRED');
  await shows('HIRED');
});
