import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import { connectionError } from '../../http/apiError';
import type * as DraftModule from './Draft';
import type * as PlacingModule from './placeDraft';

const backend = testBackend();
let Draft: typeof DraftModule.Draft;
let placeDraft: typeof PlacingModule.placeDraft;

const HOUR = 3_600_000;
const values = { product: 1, service: 1, level: 2, language: 1, quantity: 2, words_count: 550 };
const soon = () => new Date(Date.now() + 2 * HOUR).toISOString();

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../../auth');
  ({ Draft } = require('./Draft'));
  ({ placeDraft } = require('./placeDraft'));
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

it('a button that saves is told what became of a lost answer', async () => {
  const draft = new Draft();
  await draft.create(values);
  const changes = {
    deadline: soon(),
    style: 3,
    new_vas_features: [{ feature_id: 61, is_selected: true }],
  };
  backend.faults.add({ method: 'PATCH', path: /draft/, times: 1, drop: 'before' });
  await expect(draft.change(changes)).rejects.toBe(connectionError);
  backend.faults.add({ method: 'PATCH', path: /draft/, times: 1, drop: 'middle' });
  await draft.change(changes);
  expect(draft.order.value?.style).toBe(3);
  expect(draft.order.value?.vas_features?.map(({ id }) => id)).toContain(61);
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

it('is placed with a deadline that can be kept, and invites each writer once', async () => {
  const draft = new Draft();
  await draft.create({ ...values, topic: 'Tides', subject: 'Art', deadline: soon() });
  const writer = backend.accounts.writer.id;
  await placeDraft(draft, { writers: [writer, undefined, writer, null] });
  expect(stored(draft.id)?.status).toBe('BIDDING');
  expect(Date.parse(stored(draft.id)?.deadline ?? '')).toBeGreaterThan(Date.now() + 2.9 * HOUR);
  await until(() => asked('POST').some(({ path }) => path.endsWith('/invite/')));
  expect(asked('POST').filter(({ path }) => path.endsWith('/invite/'))).toHaveLength(1);
});
