import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import { type Flash, flashes } from '../failures/flash';
import type * as ListModule from './infiniteList';

interface Row {
  id: number;
  title?: string;
}

const path = '/rows/';

const backend = testBackend();
let InfiniteList: typeof ListModule.InfiniteList;

beforeAll(() => {
  ({ InfiniteList } = require('./infiniteList'));
});
beforeEach(() => backend.reset());

const rows = (from: number, to: number): Row[] =>
  Array.from({ length: to - from }, (_, index) => ({ id: from + index }));

const withIds = (...numbers: number[]): Row[] => numbers.map((id) => ({ id }));

/** The server's next answer. */
const answer = (body: unknown, delayMs?: number) =>
  backend.faults.add({ path, times: 1, body, delayMs });
const ids = (list: { objects: Row[] }) => list.objects.map(({ id }) => id);
const asked = () => backend.requests.map(({ query }) => query);
const asks = () => asked().map(({ skip, limit }) => `${skip} ${limit}`);

it('reads a list of exactly one page in two steps, without a gap or a doubled row', async () => {
  const list = new InfiniteList<Row, { unread: number }>(path, { ordering: 'new' });
  answer({ objects: rows(0, 20), total: 20, unread: 3 });
  expect(await list.load()).toBe(true);
  expect(list.state.data).toEqual({ objects: rows(0, 19), total: 20, unread: 3 });
  expect(list.hasMore).toBe(true);

  answer({ objects: rows(19, 20), total: 20 });
  expect(await list.loadMore()).toBe(true);
  expect(list.objects).toEqual(rows(0, 20));
  expect(await list.loadMore()).toBe(false);
  expect(asked()).toEqual([
    { skip: '0', limit: '20', ordering: 'new' },
    { skip: '19', limit: '20', ordering: 'new' },
  ]);
});

it('reads all that it holds again at once, with what has changed meanwhile', async () => {
  const list = new InfiniteList<Row>(path, { limit: 4 });
  answer(rows(0, 4));
  await list.load();
  answer(rows(3, 7));
  await list.loadMore();
  expect(ids(list)).toEqual([0, 1, 2, 3, 4, 5]);

  // Three rows have gone, and one has come.
  answer([{ id: -1 }, { id: 0 }, ...rows(4, 9)], 50);
  const reading = list.refresh();
  list.merge(4, { title: 'Changed' });
  list.unshift({ id: -2 });
  await reading;
  expect(ids(list)).toEqual([-2, -1, 0, 4, 5, 6, 7]);
  expect(list.objects[3]).toEqual({ id: 4, title: 'Changed' });
  answer(rows(8, 9));
  await list.loadMore();
  expect(ids(list)).toEqual([-2, -1, 0, 4, 5, 6, 7, 8]);
  expect(asks()).toEqual(['0 4', '3 4', '0 7', '7 4']);

  // A list that was read to its end takes in what is new without losing its last rows.
  answer(rows(-3, 8));
  await list.refresh();
  expect(list.objects).toEqual(rows(-3, 8));
  expect(asks().at(-1)).toBe('0 12');
});

it.each([
  ['down to a reader who has scrolled', 2, [5, 10, 20]],
  ['its beginning for a reader at the top', 0, [5]],
])('reads again %s when more rows have come than it held', async (_name, place, sizes) => {
  const list = new InfiniteList<Row>(path, { limit: 5 });
  answer(rows(10, 15));
  await list.load();
  list.scrolledTo(place);
  sizes.forEach((size) => answer(rows(0, size)));
  await list.refresh();
  expect(list.objects).toEqual(rows(0, (sizes.at(-1) ?? 0) - 1));
  expect(asks().slice(1)).toEqual(sizes.map((size) => `0 ${size}`));
});

it('does not read the whole list for a reader whose rows are gone', async () => {
  const list = new InfiniteList<Row>(path, { limit: 20 });
  answer(rows(0, 20));
  await list.load();
  list.scrolledTo(5);
  [20, 40, 80, 160].forEach((size) => answer(rows(100, 100 + size)));
  await list.refresh();
  expect(list.objects).toEqual(rows(100, 259));
});

it.each([
  // The reader holds 0 to 3 of 12 rows, and 4 comes next.
  ['rows have gone', 9, [rows(7, 12), rows(3, 12)], rows(3, 11)],
  [
    'a row has moved down',
    12,
    [withIds(4, 1, 5, 6, 7), withIds(0, 2, 3, 4, 1, 5, 6, 7, 8)],
    rows(0, 8),
  ],
  ['rows have come', 14, [rows(2, 7)], rows(0, 6)],
])('goes on without a gap when %s above the next page', async (_name, total, pages, held) => {
  const list = new InfiniteList<Row>(path, { limit: 5 });
  answer({ objects: rows(0, 5), total: 12 });
  await list.load();
  pages.forEach((objects) => answer({ objects, total }));
  await list.loadMore();
  expect(list.objects).toEqual(held);
  expect(asks().slice(1)).toEqual(['4 5', '0 9'].slice(0, pages.length));
});

it.each([
  ['tells', (objects: Row[]) => ({ objects, total: 5 })],
  ['does not tell', (objects: Row[]) => objects],
])(
  'brings each row once and moves none when equal rows come in another order, and the server %s how many there are',
  async (_name, reply) => {
    const list = new InfiniteList<Row>(path, { limit: 3 });
    // The second page would leave out 4.
    [withIds(1, 2, 3), withIds(3, 2, 5), withIds(2, 1, 3, 4, 5), withIds(5)].forEach((objects) =>
      answer(reply(objects)),
    );
    await list.load();
    await list.loadMore();
    expect(ids(list)).toEqual([1, 2, 3, 4]);
    await list.loadMore();
    expect([ids(list), list.hasMore]).toEqual([[1, 2, 3, 4, 5], false]);
    expect(asks()).toEqual(['0 3', '2 3', '0 5', '4 3']);
  },
);

it('reaches its end when the parts of a long list do not join', async () => {
  const list = new InfiniteList<Row>(path, { limit: 300 });
  // The row 299 has changed places with 5.
  const end = [...rows(300, 400), { id: 5 }];
  [rows(0, 300), end, rows(0, 300), end].forEach((objects) => answer({ objects, total: 400 }));
  await list.load();
  await list.loadMore();
  expect([list.objects, list.hasMore]).toEqual([rows(0, 400), false]);
});

it('goes on from what came when the server sends fewer rows than it was asked for', async () => {
  const list = new InfiniteList<Row>(path, { limit: 300 });
  const page = (from: number, to: number) => ({ objects: rows(from, to), total: 450 });
  answer(page(0, 200));
  answer(page(200, 300));
  await list.load();
  answer(page(299, 450));
  await list.loadMore();
  expect(list.hasMore).toBe(false);

  answer(page(-1, 299));
  answer(page(298, 449));
  await list.refresh();
  expect(list.objects).toEqual(rows(-1, 449));
  expect(asks()).toEqual(['0 300', '200 100', '299 300', '0 300', '299 300']);
});

it('keeps a sort that is picked just before a filter, and asks once for both', async () => {
  const list = new InfiniteList<Row>(path, { limit: 3, ordering: 'new' });
  answer(rows(0, 3));
  await list.load();
  answer(rows(10, 11));
  const sorted = list.filter({ ordering: 'old', isSort: true, title: 'Old first' }, 50);
  const filtered = list.filter({ status: 'open', search: undefined }, 50);
  expect(list.state.isFiltering).toBe(true);
  expect([await sorted, await filtered]).toEqual([true, true]);
  expect(list.state).toMatchObject({ isFiltering: false, query: { ordering: 'old' } });
  expect(ids(list)).toEqual([10]);
  answer(rows(20, 21));
  await list.filterForce({ search: 'a', skip: 9, limit: 9 });
  expect(ids(list)).toEqual([20]);
  expect(asked().slice(1)).toEqual([
    { skip: '0', limit: '3', ordering: 'old', status: 'open' },
    { skip: '0', limit: '3', search: 'a' },
  ]);
});

it('drops the page of a filter that a newer one has overtaken', async () => {
  const list = new InfiniteList<Row>(path);
  answer(rows(0, 20), 150);
  answer(rows(50, 52));
  const old = list.filter({ status: 'old' });
  await until(() => asked().length === 1);
  const current = list.filter({ status: 'new' });
  expect([await current, await old]).toEqual([true, false]);
  expect(ids(list)).toEqual([50, 51]);
  expect(list.hasMore).toBe(false);
});

it('drops the next page of a list that was filtered meanwhile', async () => {
  const list = new InfiniteList<Row>(path, { limit: 3 });
  answer(rows(0, 3));
  await list.load();
  answer(rows(2, 4), 150);
  answer(rows(50, 52));
  const more = list.loadMore();
  await until(() => asked().length === 2);
  await list.filter({ status: 'new' });
  await more;
  expect(ids(list)).toEqual([50, 51]);
});

it('goes on when its end is reached while it is read again', async () => {
  const list = new InfiniteList<Row>(path, { limit: 3 });
  answer(rows(0, 3));
  await list.load();
  answer(rows(0, 3), 50);
  answer(rows(2, 4));
  const reading = list.refresh();
  await list.loadMore();
  await reading;
  expect(ids(list)).toEqual([0, 1, 2, 3]);
});

it('reads the next page once for two calls at the same time', async () => {
  const list = new InfiniteList<Row>(path, { limit: 3 });
  answer(rows(0, 3));
  await list.load();
  answer(rows(2, 4));
  await Promise.all([list.loadMore(), list.loadMore()]);
  expect(ids(list)).toEqual([0, 1, 2, 3]);
  expect(asked()).toHaveLength(2);
});

it.each([
  ['a refusal', { status: 500, body: { message: 'No' } }],
  ['a reply without rows', { body: {} }],
  ['a suspended account', { status: 400, body: { code: 'ACCOUNT_SUSPENDED' } }],
])('keeps its rows and its query after %s', async (_name, fault) => {
  const list = new InfiniteList<Row>(path, { limit: 3, ordering: 'new' });
  answer({ objects: rows(0, 3), total: 7 });
  await list.load();
  backend.faults.add({ path, times: 2, ...fault });
  expect(await list.loadMore()).toBe(false);
  expect(list.state.more).toBe('failed');
  expect(await list.filter({ ordering: 'odd' })).toBe(false);
  expect(list.state.data).toEqual({ objects: rows(0, 2), total: 7 });
  answer(rows(2, 4));
  expect(await list.loadMore()).toBe(true);
  expect(ids(list)).toEqual([0, 1, 2, 3]);
  expect(asked().at(-1)).toMatchObject({ ordering: 'new', skip: '2' });
});

it('tells why a sort has failed, and not why the first rows or a refresh have', async () => {
  const told: Flash[] = [];
  const end = flashes.subscribe((flash) => told.push(flash));
  const list = new InfiniteList<Row>(path);
  const refused = (message: string) =>
    backend.faults.add({ path, times: 1, status: 400, body: { message } });
  refused('First');
  await list.load();
  expect(list.state.failure).toBeDefined();
  answer(rows(0, 2));
  await list.load();
  expect(list.state.failure).toBeUndefined();
  refused('Refresh');
  await list.refresh();
  refused('Sort');
  await list.filter({ ordering: 'odd' });
  const texts = () => told.map(({ text }) => text);
  await until(() => texts().includes('Sort'));
  expect(texts()).not.toContain('First');
  expect(texts()).not.toContain('Refresh');
  end();
});

it('changes, adds and removes rows by a key of their own', async () => {
  interface Used {
    order: number;
    title?: string;
  }
  const list = new InfiniteList<Used>(path, {}, { keyOf: ({ order }) => order });
  answer({ objects: [{ order: 1 }, { order: 2 }, { order: 3 }], total: 3 });
  const reading = list.load();
  // Changes to rows that are still on the way apply to them, too.
  list.merge(1, { title: 'New' });
  list.push({ order: 7 });
  await reading;
  list.merge('2', { title: 'Never' });
  list.merge(1, ({ title }) => ({ title: `${title}er` }));
  list.remove(2);
  list.remove(99);
  list.unshift({ order: 3, title: 'On top' });
  list.unshift({ order: 8 });
  expect(list.state.data).toEqual({
    objects: [
      { order: 8 },
      { order: 3, title: 'On top' },
      { order: 1, title: 'Newer' },
      { order: 7 },
    ],
    total: 4,
  });
});
