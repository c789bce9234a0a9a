import type * as ListModule from '@/core/lists/infiniteList';
import { appEvents } from '@/core/live/appEvents';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as NewRowsModule from './useNewRows';
import type * as HookModule from './usePagedList';

interface Row {
  id: number;
  title?: string;
}

const path = '/rows/';

const backend = testBackend();
let InfiniteList: typeof ListModule.InfiniteList;
let usePagedList: typeof HookModule.usePagedList;
let useNewRows: typeof NewRowsModule.useNewRows;
let close = () => {};

beforeAll(() => {
  ({ InfiniteList } = require('@/core/lists/infiniteList'));
  ({ usePagedList } = require('./usePagedList'));
  ({ useNewRows } = require('./useNewRows'));
});
beforeEach(() => backend.reset());
afterEach(() => close());

const rows = (from: number, to: number): Row[] =>
  Array.from({ length: to - from }, (_, index) => ({ id: from + index }));
const answer = (body: unknown, delayMs?: number) =>
  backend.faults.add({ path, times: 1, body, delayMs });
const asked = () => backend.requests.map(({ query }) => query);
const idOf = ({ id }: Row) => id;

async function open(options?: Parameters<typeof usePagedList>[1]) {
  const screen = await mountHook(() => {
    const list = usePagedList(() => new InfiniteList<Row>(path, { ordering: 'new' }), options);
    return { ...list, news: useNewRows(list) };
  });
  close = screen.unmount;
  await until(() => screen.current.rows !== undefined || screen.current.failure !== undefined);
  return screen;
}

it('keeps what has changed when the next page comes, and brings no row twice', async () => {
  answer({ objects: rows(0, 20), total: 25 });
  const list = await open();
  expect(list.current.rows?.map(idOf)).toEqual(rows(0, 19).map(idOf));
  const [first] = list.current.rows ?? [];
  list.current.pager.merge(7, { title: 'Changed' });
  list.current.pager.remove(3);
  await until(() => list.current.rows?.length === 18);
  expect(list.current.rows?.[0]).toBe(first);

  // Meanwhile the server's list has grown at its top, and two rows change during the load.
  answer({ objects: rows(17, 25), total: 27 }, 100);
  const more = list.current.pager.loadMore();
  list.current.pager.merge(20, { title: 'Late' });
  list.current.pager.remove(22);
  await more;
  await until(() => list.current.rows?.length === 23);
  expect(list.current.rows?.map(idOf)).toEqual(
    rows(0, 25)
      .map(idOf)
      .filter((id) => id !== 3 && id !== 22),
  );
  expect(list.current.rows?.filter(({ title }) => title)).toEqual([
    { id: 7, title: 'Changed' },
    { id: 20, title: 'Late' },
  ]);
});

it('goes on with the query that its rows answer after a refused one', async () => {
  answer(rows(0, 20));
  const list = await open();
  backend.faults.add({ path, times: 1, status: 400, body: { message: 'No such order' } });
  expect(await list.current.pager.filter({ ordering: 'odd' })).toBe(false);
  expect(list.current.query.ordering).toBe('new');
  answer(rows(19, 21));
  await list.current.pager.loadMore();
  await until(() => list.current.rows?.length === 21);
  expect(asked().map(({ ordering }) => ordering)).toEqual(['new', 'odd', 'new']);

  answer(rows(50, 52));
  expect(await list.current.pager.filter({ ordering: 'old', title: 'Old first' })).toBe(true);
  await until(() => list.current.query.ordering === 'old');
  expect(list.current.rows?.map(idOf)).toEqual([50, 51]);
});

it('offers to read a next page again that did not come', async () => {
  answer(rows(0, 20));
  const list = await open();
  backend.faults.add({ path, times: 1, drop: 'before' });
  await list.current.pager.loadMore();
  await until(() => list.current.more === 'failed');
  answer(rows(19, 21));
  await list.current.pager.loadMore();
  await until(() => list.current.rows?.length === 21 && !list.current.more);
});

it('reads again after an event, once what the user asks for has come, and counts what is new', async () => {
  answer(rows(0, 3));
  const list = await open({ reloadOn: ['profileUpdate'] });
  list.current.news.add(30);
  await until(() => list.current.news.keys.length === 1);
  appEvents.emit('profileUpdate');
  await new Promise((resolve) => setTimeout(resolve, 900));
  answer(rows(10, 12), 300);
  answer(rows(20, 22));
  expect(await list.current.pager.filter({ ordering: 'old' })).toBe(true);
  await until(() => list.current.rows?.[0]?.id === 20);
  expect(list.current.news.keys.length).toBe(0);
  expect(asked().map(({ ordering }) => ordering)).toEqual(['new', 'old', 'old']);

  appEvents.emit('profileUpdate');
  close();
  await new Promise((resolve) => setTimeout(resolve, 1100));
  expect(asked()).toHaveLength(3);
});

it('begins with the keys that it had to ask for first, and asks again after a failure', async () => {
  backend.faults.add({ path, times: 1, status: 503 });
  const startWith = jest.fn(async () => ({ status: 'open' }));
  const list = await open({ startWith });
  expect(list.current.failure).toBeDefined();
  answer(rows(0, 2));
  expect(await list.current.pager.load()).toBe(true);
  const query = { skip: '0', limit: '20', ordering: 'new', status: 'open' };
  expect(asked()).toEqual([query, query]);
  expect(startWith).toHaveBeenCalledTimes(2);
});
