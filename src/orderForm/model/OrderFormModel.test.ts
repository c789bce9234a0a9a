import type * as AuthModule from '@/core/auth';
import type * as ConstantsModule from '@/core/constants';
import type * as AppEventsModule from '@/core/live/appEvents';
import type * as OrdersModule from '@/core/orders';
import type * as LeftDraftsModule from '@/core/orders/draft/leftDrafts';
import type { Order } from '@/core/records/order';
import type { DraftFields } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import { type Backend, startBackend } from '../../../backend';
import { addOns } from '../../../backend/directory/addOns';
import { until } from '../../../backend/server/until';
import { accountById } from '../../../backend/server/world';
import type * as ModelModule from './OrderFormModel';
import { openStepOf } from './stepFlow';

let backend: Backend;
let Auth: typeof AuthModule.Auth;
let Constants: typeof ConstantsModule.Constants;
let OrderFormModel: typeof ModelModule.OrderFormModel;
let leaveDraftForm: typeof LeftDraftsModule.leaveDraftForm;
let appEvents: typeof AppEventsModule.appEvents;
type Model = ModelModule.OrderFormModel;

const log = jest.spyOn(console, 'log').mockImplementation();

beforeAll(async () => {
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  ({ Auth } = require('@/core/auth'));
  ({ Constants } = require('@/core/constants'));
  ({ OrderFormModel } = require('./OrderFormModel'));
  ({ leaveDraftForm } = require('@/core/orders/draft/leftDrafts'));
  ({ appEvents } = require('@/core/live/appEvents'));
});
afterAll(() => backend.close());

let model: Model;
afterEach(() => model.draft.end());

async function open({
  isGuest = false,
  ...params
}: { isGuest?: boolean; vasList?: VasFeature[] } = {}) {
  // What the last test has left under way ends with its session.
  Auth.setCurrentUserValue(null);
  backend.reset();
  backend.faults.clear();
  if (!isGuest) {
    const { email, password } = backend.accounts.customer;
    await Auth.login({ email, password });
    Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  }
  await Constants.getDirectory(true);
  backend.requests.length = 0;
  model = new OrderFormModel(params, isGuest);
  model.start();
}

const save: Model['saveStep'] = (flag, values) => model.saveStep(flag, values);

const type = (title: string) =>
  Constants.directoryValue!.types.find((entry) => entry.title === title)!.value;
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const size = { quantity: 2, words_count: 550, space: 1, size_type: 'Pages' } as const;

/** Everything that a price needs. */
function fill() {
  const { services, levels, languages } = Constants.directoryValue!;
  save('product', { product: type('Essay (Any Type)') });
  save('service', { service: services[0]!.value });
  save('level', { level: levels[0]!.value });
  save('language', { language: languages[0]!.value });
  save('quantity', size);
  save('deadline', { deadline: inDays(5), for_final_date: null });
}

/** What was asked about drafts and prices. */
const asked = () =>
  backend.requests
    .filter(({ path }) => !path.startsWith('/directory'))
    .map(({ method, path }) => `${method} ${path.replace(/\d+/, 'ID')}`);
const bodies = (method: string) =>
  backend.requests.filter((request) => request.method === method).map(({ body }) => body);

it('makes the draft once, and each change of a value is one update', async () => {
  await open();
  fill();
  await model.draft.save();
  save('topic', { topic: 'Sleep' });
  expect(await model.draft.save()).toBe(true);
  const sent = () => asked().filter((request) => !request.startsWith('GET'));
  expect(sent()).toEqual(['POST /order/draft/create/', 'PATCH /order/draft/update/ID/']);
  expect(bodies('PATCH')).toEqual([{ topic: 'Sleep' }]);
  expect(model.draft.order.value).toMatchObject({ status: 'DRAFT', topic: 'Sleep' });

  model.pressCard('quantity');
  save('topic', { topic: 'Sleep' });
  expect(model.draft.state.value.unsaved).toEqual([]);
  save('number_of_sources', { style: 1, number_of_sources: null });
  await model.draft.save();
  save('number_of_sources', { style: null, number_of_sources: null });
  await model.draft.save();
  expect(sent()).toHaveLength(4);
  expect(model.draft.order.value).toMatchObject({ style: null, topic: 'Sleep' });
});

it('a creation that failed is tried again, and never made twice', async () => {
  await open();
  backend.faults.add({ method: 'POST', path: '/order/draft/create/', times: 1, status: 503 });
  fill();
  expect(await model.draft.save()).toBe(false);
  expect(model.draft.id).toBeUndefined();
  const unread = { method: 'GET', path: /^\/order\/\d+\/$/, status: 503 };
  const known = backend.state.orders.length;
  const restore = backend.faults.add({ ...unread, times: 2 });
  expect(await model.draft.save()).toBe(false);
  await model.draft.save();
  restore();
  expect(await model.draft.save()).toBe(true);
  expect(backend.state.orders.length - known).toBe(1);
  expect(model.draft.order.value).toMatchObject({ status: 'DRAFT', quantity: 2 });
});

it('a draft of which nobody heard is not made twice, whatever is chosen meanwhile', async () => {
  await open();
  const known = backend.state.orders.length;
  const creation = { method: 'POST', path: '/order/draft/create/' };
  backend.faults.add({ ...creation, times: 1, delayMs: 100, drop: 'middle' });
  fill();
  await until(() => bodies('POST').length > 0);
  const restore = backend.faults.add({ method: 'GET', path: /^\/order/, drop: 'before' });
  await until(() => model.draft.state.value.failed.length > 0);
  restore();
  save('topic', { topic: 'Sleep' });
  expect(await model.draft.save()).toBe(true);
  expect(backend.state.orders.length - known).toBe(1);
  expect(backend.state.orders[0]).toMatchObject({ topic: 'Sleep', quantity: 2 });
});

it('goes on with a draft that another phone has deleted, and not with one that it has placed', async () => {
  const { Orders }: typeof OrdersModule = require('@/core/orders');
  await open();
  fill();
  await model.draft.save();
  const { id } = model.draft;
  await Orders.discardDraft(id!);
  save('topic', { topic: 'Sleep' });
  expect(await model.draft.save()).toBe(true);
  expect(model.draft.order.value).toMatchObject({ status: 'DRAFT', topic: 'Sleep', quantity: 2 });
  expect(model.draft.id).not.toBe(id);

  await Orders.placeOrder(model.draft.id!);
  save('topic', { topic: 'Dreams' });
  expect(await model.draft.save()).toBe(false);
  expect(model.draft.order.value).toMatchObject({ status: 'BIDDING', topic: 'Sleep' });
});

it('shows what the customer chose last, whatever the server answers meanwhile', async () => {
  await open();
  fill();
  save('is_private', { is_private: 0 });
  await model.draft.save();
  const row = backend.state.orders[0]!;
  const answer = backend.faults.hold({ method: 'PATCH', path: /draft/ });
  save('is_private', { is_private: 1 });
  await until(() => bodies('PATCH').length > 0);
  save('is_private', { is_private: 0 });
  answer();
  expect(await model.draft.save()).toBe(true);
  expect(model.draft.fields.value.is_private).toBe(0);
  expect(row.is_private).toBe(false);
});

it('shows what another phone has made of the draft once nothing is unsaved here', async () => {
  await open({ vasList: addOns });
  fill();
  save('topic', { topic: 'Sleep' });
  await model.draft.save();
  const row = backend.state.orders[0]!;
  // Values that the server has chosen for a new draft do not count as answered steps.
  await model.readAgain();
  expect(openStepOf(model.stepsOf())?.flag).toBe('new_vas_features');
  const slides = type('PowerPoint Presentation');
  Object.assign(row, { topic: 'Dreams', product: slides, quantity: 7, addOns: [61] });
  save('subject', { subject: 'History' });
  await model.draft.save();
  expect(row).toMatchObject({ topic: 'Dreams', subject: 'History' });
  expect(model.draft.fields.value.topic).toBe('Sleep');

  const restore = backend.faults.add({ method: 'PATCH', path: /draft/, drop: 'before' });
  save('description', { description: 'Two sides.' });
  await model.draft.save();
  await model.readAgain();
  expect(model.draft.fields.value.topic).toBe('Sleep');
  restore();
  await model.draft.save();
  await model.readAgain();
  const { topic, subject, product, quantity, new_vas_features } = model.draft.fields.value;
  expect([topic, subject, product, quantity]).toEqual(['Dreams', 'History', slides, 7]);
  expect(new_vas_features).toContainEqual({ feature_id: 61, is_selected: true });
  expect(openStepOf(model.stepsOf())?.flag).toBe('number_of_sources');
});

it('marks what the server does not take, and saves the rest', async () => {
  await open();
  fill();
  await model.draft.save();
  const row = backend.state.orders[0]!;
  const isTaken = (promocode: string) => {
    model.take({ promocode });
    return model.draft.save();
  };
  expect(await isTaken('A'.repeat(101))).toBe(false);
  expect(model.draft.refused.value).toEqual({ promocode: 'Write at most 100 characters.' });
  save('topic', { topic: 'Sleep' });
  expect(await model.draft.save()).toBe(false);
  expect(row).toMatchObject({ topic: 'Sleep', promocode: null });
  expect(await isTaken('NURSING15')).toBe(true);
  expect(model.draft.refused.value).toEqual({});
  expect(row.promocode).toBe('NURSING15');
});

it('asks for another visibility when private orders are not allowed any more', async () => {
  await open();
  fill();
  await model.draft.save();
  const row = backend.state.orders[0]!;
  row.is_private = true;
  await model.draft.read();
  const draftOrder = model.draft.order.value as Order;
  const account = accountById(backend, backend.accounts.customer.id)!;
  account.settings.available_private_order = false;
  Constants.setSettings(account.settings);
  model = new OrderFormModel({ draftOrder }, false);
  model.start();
  save('topic', { topic: 'Sleep' });
  expect(await model.draft.save()).toBe(false);
  expect(Object.keys(model.draft.refused.value)).toEqual(['is_private']);
  expect(model.stepsOf().map(({ flag }) => flag)).toContain('is_private');
  save('is_private', { is_private: 0 });
  expect(await model.draft.save()).toBe(true);
  expect(row).toMatchObject({ is_private: false, topic: 'Sleep' });
});

it('shows a visitor the price of the present values, without telling what was written', async () => {
  await open({ isGuest: true });
  fill();
  save('description', { description: 'My own story' });
  await model.draft.save();
  const price = model.draft.order.value?.price;
  expect(price).toBeGreaterThan(0);
  save('quantity', { ...size, quantity: 4, words_count: 1100 });
  save('new_vas_features', { new_vas_features: [{ feature_id: 7, is_selected: true }] });
  expect(await model.draft.save()).toBe(true);
  expect(model.draft.order.value?.price).toBeGreaterThan(price!);
  expect(model.draft.order.value).toMatchObject({ status: 'DRAFT', description: 'My own story' });
  expect(new Set(asked())).toEqual(new Set(['GET /pricing/calculate/']));
  expect(JSON.stringify(backend.requests)).not.toContain('story');
});

it('asks for the size again only when it is counted in another unit', async () => {
  await open();
  fill();
  const quantity = () => model.draft.fields.value.quantity;
  save('product', { product: type('Research Paper') });
  expect(quantity()).toBe(2);
  save('product', { product: type('PowerPoint Presentation') });
  expect(quantity()).toBeNull();
  expect(openStepOf(model.stepsOf())?.flag).toBe('quantity');
  await until(() => (model.state.value.assignmentTypeCheck?.fields?.length ?? 0) > 0);
  expect(model.state.value.assignmentTypeCheck?.quantity_type_key).toBe('slides');

  // A draft that is opened again has no size either, as the customer has not chosen one.
  expect(await model.draft.save()).toBe(true);
  const draftOrder = model.draft.order.value as Order;
  model.draft.end();
  model = new OrderFormModel({ draftOrder }, false);
  expect(openStepOf(model.stepsOf())?.flag).toBe('quantity');
});

/** An open editor with these values. */
const changedTo = (values: DraftFields) => ({
  isChanged: () => true,
  values: () => values,
  save() {},
});

it('what was changed in an open step counts, whichever way it is left', async () => {
  await open();
  fill();
  let release = model.openEditor.hold(changedTo({ topic: 'Tides' }));
  model.pressCard('level');
  release();
  expect(model.draft.fields.value.topic).toBe('Tides');
  release = model.openEditor.hold(changedTo({ level: 2 }));
  save('promocode', { promocode: 'A' });
  release();
  expect(model.draft.fields.value).toMatchObject({ level: 2, promocode: 'A' });
  model.keepOpenStep();
  expect(model.draft.fields.value).toMatchObject({ topic: 'Tides', level: 2 });
});

it('a step that was passed over is not brought back by another one', async () => {
  await open();
  fill();
  save('new_vas_features', { new_vas_features: [] });
  save('topic', { topic: 'Tides' });
  save('subject', { subject: 'History' });
  save('description', { description: 'Two sides.' });
  save('number_of_sources', { number_of_sources: null, style: null });
  if (openStepOf(model.stepsOf())) save('is_private', { is_private: 0 });
  model.pressCard('new_vas_features');
  save('new_vas_features', { new_vas_features: [{ feature_id: 7, is_selected: true }] });
  expect(openStepOf(model.stepsOf())).toBeUndefined();
});

it('more than 30 sources are kept for a thesis only', async () => {
  await open();
  fill();
  const sources = () => model.draft.fields.value.number_of_sources;
  const mostSources = () => Constants.directoryValue?.number_of_sources?.at(-1)?.value;
  save('product', { product: type('Thesis / Dissertation') });
  save('number_of_sources', { number_of_sources: 31 });
  save('product', { product: type('Thesis / Dissertation') });
  expect([sources(), mostSources()]).toEqual([31, 50]);
  save('product', { product: type('Research Paper') });
  expect([sources(), mostSources()]).toEqual([null, 30]);
  save('number_of_sources', { number_of_sources: 30 });
  save('product', { product: type('Case Study') });
  expect(sources()).toBe(30);
});

it('opens the topic also without a network', async () => {
  await open();
  fill();
  await model.draft.save();
  backend.faults.add({ path: '/directory/', status: 503 });
  model.pressCard('topic');
  expect(openStepOf(model.stepsOf())?.flag).toBe('topic');
  await until(() => log.mock.calls.some(([text]) => text === 'Read the directory'));
});

it('who comes back before the last change was saved finds it, and the lists hear of it', async () => {
  await open();
  fill();
  await model.draft.save();
  const draftOrder = model.draft.order.value as Order;
  const restore = backend.faults.add({ method: 'PATCH', path: /draft/, drop: 'before' });
  save('topic', { topic: 'Sleep' });
  const told = jest.fn();
  appEvents.on('orders:DRAFTS', told);
  const isLeft = leaveDraftForm(model.draft);
  const openAgain = () => new OrderFormModel({ draftOrder }, false);
  expect(openAgain().draft.fields.value.topic).toBe('Sleep');
  restore();
  await model.draft.save();
  await isLeft;
  expect(told).toHaveBeenCalledTimes(2);
  const [row] = backend.state.orders;
  expect(row).toMatchObject({ id: draftOrder.id, topic: 'Sleep' });
  expect(openAgain().draft).not.toBe(model.draft);
});

it('who opens a draft again while it is being deleted goes on in a new one', async () => {
  await open();
  fill();
  await model.draft.save();
  const draftOrder = model.draft.order.value as Order;
  const answer = backend.faults.hold({ method: 'DELETE', path: /discard/ });
  const isGone = model.draft.discard();
  void leaveDraftForm(model.draft);
  model = new OrderFormModel({ draftOrder }, false);
  answer();
  await isGone;
  save('topic', { topic: 'Sleep' });
  expect(await model.draft.save()).toBe(true);
  expect(backend.state.orders[0]).toMatchObject({ id: model.draft.id, topic: 'Sleep' });
});
