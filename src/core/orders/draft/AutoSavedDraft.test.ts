import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import { flashes } from '../../failures/flash';
import type * as DraftModule from './AutoSavedDraft';

const backend = testBackend();
let AutoSavedDraft: typeof DraftModule.AutoSavedDraft;

const HOUR = 3_600_000;
const values = () => ({
  ...{ product: 1, service: 1, level: 2, language: 1, quantity: 2, space: 1, words_count: 550 },
  deadline: new Date(Date.now() + 48 * HOUR).toISOString(),
});

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../../auth');
  ({ AutoSavedDraft } = require('./AutoSavedDraft'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});
beforeEach(() => {
  backend.faults.clear();
  backend.requests.length = 0;
});

const stored = (id?: number) => backend.state.orders.find((order) => order.id === id);
const asked = () => backend.requests.map(({ method }) => method);

it('is created with all that the form shows; after that, only changes are sent', async () => {
  const draft = new AutoSavedDraft();
  draft.take({ topic: 'Tides' });
  draft.take(values());
  expect(await draft.save()).toBe(true);
  expect(stored(draft.id)).toMatchObject({ topic: 'Tides', quantity: 2 });
  draft.take({ subject: 'History' });
  expect(await draft.save()).toBe(true);
  expect(asked()).toEqual(['POST', 'GET', 'PATCH']);
  expect(backend.requests.at(-1)?.body).toEqual({ subject: 'History' });
});

it('is found again when the reply to its creation was lost', async () => {
  backend.faults.add({ path: /create/, times: 1, drop: 'middle' });
  const draft = new AutoSavedDraft();
  draft.take(values());
  expect(await draft.save()).toBe(false);
  draft.take({ topic: 'Tides' });
  expect(await draft.save()).toBe(true);
  expect(backend.state.orders[0]).toMatchObject({ id: draft.id, topic: 'Tides' });
  expect(asked().filter((method) => method === 'POST')).toHaveLength(1);
});

it('is created even if the server shows it only a moment later', async () => {
  const body = { message: 'Not found' };
  backend.faults.add({ method: 'GET', path: /^\/order/, times: 1, status: 404, body });
  const draft = new AutoSavedDraft({ fields: values() });
  expect(await draft.saveAll()).toBe(true);
  expect(draft.order.value?.price).toBeGreaterThan(0);
});

it('a reading that began before a change does not undo it', async () => {
  const draft = new AutoSavedDraft({ fields: values() });
  await draft.saveAll();
  const before = { ...draft.order.value };
  backend.faults.add({ path: `/order/${draft.id}/`, times: 1, body: before, delayMs: 200 });
  backend.requests.length = 0;
  const reading = draft.readAgain();
  await until(() => asked().length > 0);
  draft.take({ topic: 'Tides' });
  await draft.save();
  await reading;
  expect([draft.order.value?.topic, draft.fields.value.topic]).toEqual(['Tides', 'Tides']);
});

it.each([
  ['although the answer was lost', { drop: 'middle' }],
  ['because another phone was faster', { status: 404, body: { message: 'Not found' } }],
] as const)('a draft that is gone %s counts as discarded', async (_how, fault) => {
  const draft = new AutoSavedDraft({ fields: values() });
  await draft.saveAll();
  backend.faults.add({ method: 'DELETE', path: /discard/, ...fault });
  if ('status' in fault) backend.state.orders.shift();
  await draft.discard();
  expect([draft.isOver, stored(draft.id)]).toEqual([true, undefined]);
});

it('says so when the draft to discard has been placed on another phone', async () => {
  const draft = new AutoSavedDraft({ fields: values() });
  await draft.saveAll();
  Object.assign(stored(draft.id)!, { status: 'BIDDING' });
  const told = new Promise<void>((resolve) =>
    flashes.subscribe(({ text }) => /placed already/.test(text) && resolve()),
  );
  await draft.discard();
  await told;
});

it('a draft can be discarded although the server does not save its changes', async () => {
  const draft = new AutoSavedDraft({ fields: values() });
  await draft.saveAll();
  backend.faults.add({ method: 'PATCH', path: /draft/, status: 503 });
  draft.take({ topic: 'Tides' });
  await draft.discard();
  expect([draft.isOver, stored(draft.id)]).toEqual([true, undefined]);
});

it('a draft that could not be discarded goes on with all that was typed', async () => {
  const draft = new AutoSavedDraft({ fields: values() });
  await draft.saveAll();
  const mend = backend.faults.add({ path: /draft/, status: 503 });
  draft.take({ topic: 'Tides' });
  await draft.discard();
  expect(draft.isOver).toBe(false);
  mend();
  expect(await draft.save()).toBe(true);
  expect(stored(draft.id)?.topic).toBe('Tides');
});

it('a draft that was discarded before the server could be reached is not made later', async () => {
  backend.faults.add({ path: /^\/order/, drop: 'before' });
  const draft = new AutoSavedDraft({ fields: values() });
  await draft.saveAll();
  await draft.discard();
  expect([draft.isOver, draft.state.value.unsaved]).toEqual([true, []]);
});
