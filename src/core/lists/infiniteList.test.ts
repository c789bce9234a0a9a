import { testBackend } from '../../../scripts/testBackend';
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

/** The server's next answer. */
const answer = (body: unknown, delayMs?: number) =>
  backend.faults.add({ path, times: 1, body, delayMs });
const ids = (list: { objects: Row[] }) => list.objects.map(({ id }) => id);
const asked = () => backend.requests.map(({ query }) => query);

it('reads a list of exactly one page in two steps, without a gap or a doubled row', async () => {
  const list = new InfiniteList<Row, { unread: number }>(path, { ordering: 'new' });
  answer({ objects: rows(0, 20), total: 20, unread: 3 });
  expect(await list.load()).toMatchObject({ total: 20, unread: 3 });
  expect(ids(list)).toHaveLength(19);
  expect(list.hasMore).toBe(true);

  answer({ objects: rows(19, 20), total: 20 });
  const data = await list.loadMore();
  expect(data?.objects).toEqual(rows(0, 20));
  expect(list.hasMore).toBe(false);
  expect(await list.loadMore()).toBeUndefined();
  expect(asked()).toEqual([
    { skip: '0', limit: '20', ordering: 'new' },
    { skip: '19', limit: '20', ordering: 'new' },
  ]);
});

it('reads all that it holds again, with what has changed meanwhile', async () => {
  const list = new InfiniteList<Row>(path, { limit: 4 });
  answer(rows(0, 4));
  await list.load();
  answer(rows(3, 7));
  await list.loadMore();
  expect(ids(list)).toEqual([0, 1, 2, 3, 4, 5]);

  answer(rows(-1, 3));
  answer(rows(2, 6), 50);
  const reading = list.refresh();
  list.merge(4, { title: 'Changed' });
  await reading;
  expect(ids(list)).toEqual([-1, 0, 1, 2, 3, 4]);
  expect(list.objects.at(-1)).toEqual({ id: 4, title: 'Changed' });
  answer(rows(5, 6));
  await list.loadMore();
  expect(ids(list)).toEqual([-1, 0, 1, 2, 3, 4, 5]);
  expect(asked().map(({ skip }) => skip)).toEqual(['0', '3', '0', '3', '6']);
});

it('adds filters or starts anew with them, from the top', async () => {
  const list = new InfiniteList<Row>(path, { limit: 3, ordering: 'new' });
  answer(rows(0, 3));
  await list.load();
  answer(rows(2, 4));
  await list.loadMore();
  expect(list.total).toBe(0);

  answer(rows(10, 11));
  await list.filter({ status: 'open', title: 'Status', isFilter: true, saveDefault: false });
  expect(ids(list)).toEqual([10]);
  answer(rows(20, 21));
  await list.filterForce({ search: 'a', skip: 9, limit: 9 });
  expect(ids(list)).toEqual([20]);
  expect(asked().slice(2)).toEqual([
    { skip: '0', limit: '3', ordering: 'new', status: 'open' },
    { skip: '0', limit: '3', search: 'a' },
  ]);
});

it('drops the page of a filter that a newer one has overtaken', async () => {
  const list = new InfiniteList<Row>(path);
  answer(rows(0, 20), 150);
  answer(rows(50, 52));
  const old = list.filter({ status: 'old' });
  const current = list.filter({ status: 'new' });
  expect(ids(await current)).toEqual([50, 51]);
  expect(ids(await old)).toEqual([50, 51]);
  expect(list.hasMore).toBe(false);
});

it('drops the next page of a list that was filtered meanwhile', async () => {
  const list = new InfiniteList<Row>(path, { limit: 3 });
  answer(rows(0, 3));
  await list.load();
  answer(rows(2, 4), 150);
  answer(rows(50, 52));
  const more = list.loadMore();
  await list.filter({ status: 'new' });
  await more;
  expect(ids(list)).toEqual([50, 51]);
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
  ['a refusal', { status: 500, body: { message: 'No' } }, { message: 'No' }],
  ['a reply without rows', { body: {} }, {}],
  ['a suspended account', { status: 400, body: { code: 'ACCOUNT_SUSPENDED' } }, expect.anything()],
])('keeps its rows after %s', async (_name, fault, failure) => {
  const list = new InfiniteList<Row>(path, { limit: 3 });
  answer({ objects: rows(0, 3), total: 7 });
  await list.load();
  backend.faults.add({ path, times: 1, ...fault });
  await expect(list.loadMore()).rejects.toEqual(failure);
  expect(ids(list)).toEqual([0, 1]);
  expect(list.total).toBe(7);
  answer(rows(2, 4));
  await list.loadMore();
  expect(ids(list)).toEqual([0, 1, 2, 3]);
});

it('changes single rows', async () => {
  const list = new InfiniteList<Row>(path);
  answer({ objects: [{ id: 1 }, { id: 2 }, { id: 2 }], total: 30 });
  await list.load();
  list.update(1, { id: 1, title: 'New' });
  list.update('2', { id: 2, title: 'Never' });
  list.remove(2);
  list.remove(99);
  expect(list.data).toEqual({ objects: [{ id: 1, title: 'New' }], total: 29 });
  list.push({ id: 7 });
  list.unshift({ id: 8 });
  list.remove('New', 'title');
  expect(list.data).toEqual({ objects: [{ id: 8 }, { id: 7 }], total: 30 });
});
