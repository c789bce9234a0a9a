import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import { connectionError } from '../../http/apiError';
import type * as DraftModule from './Draft';

const backend = testBackend();
let Draft: typeof DraftModule.Draft;

const HOUR = 3_600_000;
const values = { product: 1, service: 1, level: 2, language: 1, quantity: 2, words_count: 550 };
const soon = () => new Date(Date.now() + 2 * HOUR).toISOString();

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../../auth');
  ({ Draft } = require('./Draft'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});
beforeEach(() => {
  backend.faults.clear();
  backend.requests.length = 0;
});

const stored = (id?: number) => backend.state.orders.find((order) => order.id === id);
const asked = (method: string) => backend.requests.filter((request) => request.method === method);

it('is made once, also when two ask for it and when it could not be read', async () => {
  const draft = new Draft();
  backend.faults.add({ method: 'GET', path: /^\/order\/\d+\/$/, times: 1, status: 503 });
  const both = await Promise.allSettled([draft.create(values), draft.create(values)]);
  expect(both.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  await draft.create(values);
  expect(asked('POST')).toHaveLength(1);
  expect(draft.order.value).toMatchObject({ status: 'DRAFT', quantity: 2 });
});

it('is found again when nobody heard that it was made', async () => {
  const fields = { ...values, deadline: soon(), is_private: 1 } as const;
  backend.faults.add({ path: /create/, times: 1, drop: 'middle' });
  const draft = new Draft();
  await draft.create(fields);
  expect(draft.id).toBe(backend.state.orders[0]?.id);
  expect(asked('POST')).toHaveLength(1);

  // One that somebody has worked on since is another one.
  await draft.update({ topic: 'Tides' });
  backend.faults.add({ path: /create/, times: 1, drop: 'before' });
  await expect(new Draft().create(fields)).rejects.toBe(connectionError);
});

it('a reading that is overtaken by a change does not take it back', async () => {
  const draft = new Draft();
  await draft.create(values);
  const before = { ...draft.order.value };
  backend.faults.add({ path: `/order/${draft.id}/`, times: 1, body: before, delayMs: 200 });
  const read = asked('GET').length;
  const reading = draft.read();
  await until(() => asked('GET').length > read);
  await draft.update({ topic: 'Tides' });
  await reading;
  expect(draft.order.value?.topic).toBe('Tides');
});

it.each([
  ['although the answer was lost', { drop: 'middle' }],
  ['because another phone was faster', { status: 404, body: { message: 'Not found' } }],
] as const)('a draft that is gone %s counts as discarded', async (_how, fault) => {
  const draft = new Draft();
  await draft.create(values);
  backend.faults.add({ method: 'DELETE', path: /discard/, ...fault });
  if ('status' in fault) backend.state.orders.shift();
  await draft.discard();
  expect([draft.isOver, stored(draft.id)]).toEqual([true, undefined]);
});
