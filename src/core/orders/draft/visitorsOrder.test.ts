import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type * as SignOutModule from '../../auth/signOut';
import type * as FilesModule from '../../files/FileUploaderService';
import type { OrderDraft } from '../../records/orderDraft';
import { Storage } from '../../storage';
import type * as FormModule from './leftDrafts';
import type * as PlacingModule from './placeVisitorsOrder';
import type * as RecordModule from './visitorsOrder';
import type * as WritersModule from './writersOfDraft';

jest.mock('../../navigation');

const backend = testBackend();
let core: typeof AuthModule &
  typeof FilesModule &
  typeof FormModule &
  typeof PlacingModule &
  typeof RecordModule &
  typeof SignOutModule &
  typeof WritersModule;

const fields: OrderDraft = {
  topic: 'Sleep',
  subject: 'Nursing',
  product: 1,
  service: 1,
  level: 2,
  language: 1,
  quantity: 2,
  space: 1,
  words_count: 550,
  number_of_sources: 1,
  style: 1,
  // The sign-up has taken a while.
  deadline: new Date(Date.now() + 2.9 * 3_600_000).toISOString(),
};
const saved = () => backend.state.orders.filter(({ topic }) => topic === fields.topic);
const record = () => core.visitorsOrder.value;

beforeAll(() => {
  core = Object.assign(
    {},
    require('../../auth'),
    require('../../auth/signOut'),
    require('../../files/FileUploaderService'),
    require('./leftDrafts'),
    require('./placeVisitorsOrder'),
    require('./visitorsOrder'),
    require('./writersOfDraft'),
  );
});
beforeEach(() => backend.reset());
afterEach(async () => {
  await core.signOut();
  core.visitorsOrder.drop();
});

async function signIn() {
  const { email, password } = backend.accounts.customer;
  await core.Auth.login({ email, password });
  core.Auth.setCurrentUserValue((await core.Auth.getUser()) ?? null);
}

async function submit(changes: OrderDraft = {}, agreed?: number) {
  core.visitorsOrder.change({ fields: { ...fields, ...changes } });
  core.visitorsOrder.submit(agreed);
  await signIn();
}

it('places one order, however often it is asked and whatever fails on the way', async () => {
  await submit();
  backend.faults.add({ method: 'PUT', path: /bidding.create/, times: 1, status: 500 });
  expect(await core.placeVisitorsOrder()).toEqual({ state: 'later' });
  expect(saved()).toMatchObject([{ status: 'DRAFT' }]);
  // The customer finds it among the drafts and changes it there.
  Object.assign(saved()[0]!, { style: 3 });
  backend.faults.add({ method: 'PATCH', path: /draft/, times: 1, status: 500 });
  expect(await core.placeVisitorsOrder()).toEqual({ state: 'later' });

  backend.faults.add({ method: 'PUT', path: /bidding.create/, times: 1, drop: 'middle' });
  await Promise.all([core.placeVisitorsOrder(), core.placeVisitorsOrder()]);
  expect(saved()).toMatchObject([{ status: 'BIDDING', style: 3 }]);
  expect(Date.parse(saved()[0]?.deadline ?? '')).toBeGreaterThan(Date.now() + 3 * 3_600_000);
  const published = backend.requests.filter(({ path }) => path.startsWith('/order/bidding/create'));
  expect(published).toHaveLength(2);
  expect(record().uniqueId).toBeUndefined();
});

it('leaves an order among the drafts when it costs something else than was agreed to', async () => {
  await submit({}, 100);
  expect(await core.placeVisitorsOrder()).toMatchObject({ state: 'price' });
  expect(saved()).toMatchObject([{ status: 'DRAFT' }]);

  // The customer deletes it there: it must not come back.
  backend.state.orders = backend.state.orders.filter((row) => row !== saved()[0]);
  expect(await core.placeVisitorsOrder()).toBeUndefined();
  expect([saved(), record().fields]).toEqual([[], {}]);
});

it('places no order whose deadline has passed before the visitor signed up', async () => {
  await submit({ deadline: new Date(Date.now() - 1000).toISOString() });
  expect(await core.placeVisitorsOrder()).toBeUndefined();
  expect(saved()).toMatchObject([{ status: 'DRAFT' }]);
});

it('belongs to the visitor until the server has it, and then to the customer alone', async () => {
  await submit();
  const { uniqueId } = record();
  const mend = backend.faults.add({ path: '/order/draft/create/', status: 503 });
  await core.placeVisitorsOrder();
  await core.signOut();
  await core.visitorsOrder.restore();
  // The server has given the first name to the account that was left.
  expect(record()).toMatchObject({ fields, uniqueId: expect.not.stringMatching(uniqueId ?? '') });

  mend();
  backend.faults.add({ path: /bidding.create/, times: 1, status: 503 });
  await signIn();
  await core.placeVisitorsOrder();
  await core.signOut();
  expect(record().fields).toEqual({});
  await core.visitorsOrder.restore();
  await signIn();
  await core.placeVisitorsOrder();
  expect(saved()).toMatchObject([{ status: 'BIDDING' }]);
});

it('becomes the first draft of a customer who has not submitted it, with its files', async () => {
  const map = { path: 'map.jpg', mime: 'image/jpeg', front_id: 'm1', filename: 'Map.jpg' };
  core.visitorsOrder.change({ fields, files: [map], writer: 2043 });
  await signIn();
  const upload = jest.spyOn(core.FileUploaderService, 'uploadNow').mockReturnValue([]);
  const draft = core.openDraftForm({ fields: { level: 1, size_type: 'Pages' } });
  await draft.saveAll();
  expect(saved()).toMatchObject([{ status: 'DRAFT', level: fields.level }]);
  expect(upload.mock.calls).toMatchObject([[[map], { order_id: draft.id }]]);
  expect(record()).toEqual({ fields: {}, files: [] });
  await core.signOut();
  expect(await core.takeWriters(draft.id ?? 0)).toEqual([2043]);
  expect(core.openDraftForm({}).fields.value).toEqual({});
});

it('becomes one draft, though its form is closed and opened again before the server has it', async () => {
  core.visitorsOrder.change({ fields });
  await signIn();
  const mend = backend.faults.add({ path: '/order/draft/create/', status: 503 });
  const draft = core.openDraftForm({});
  await draft.saveAll();
  const isLeft = core.leaveDraftForm(draft);
  const again = core.openDraftForm({});
  again.take({ style: 3 });
  mend();
  await Promise.all([again.save(), isLeft]);
  expect(saved()).toMatchObject([{ style: 3 }]);
});

it.each([
  {
    what: 'a form',
    stored: { visitors_form: { draft: { ...fields, price: 900, status: 'DRAFT' }, files: [] } },
    taken: { fields, files: [] },
  },
  {
    what: 'a submitted order and a writer',
    stored: {
      visitors_order: { values: fields, uniqueId: 'b7c1', agreed: 900, files: [] },
      visitors_writer: 2043,
    },
    taken: { fields, uniqueId: 'b7c1', agreed: 900, files: [], writer: 2043 },
  },
  { what: 'a damaged text', stored: { visitors_order: 5 }, taken: { fields: {}, files: [] } },
])('takes up $what of an earlier version', async ({ stored, taken }) => {
  await Storage.clear();
  for (const [key, value] of Object.entries(stored)) {
    await Storage.storeData(key, JSON.stringify(value));
  }
  await core.visitorsOrder.restore();
  expect(record()).toEqual(taken);
});
