import type * as OrdersModule from '..';
import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type * as SignOutModule from '../../auth/signOut';
import type * as FailuresModule from '../../failures/errorHandler';
import { flashes } from '../../failures/flash';
import type * as FilesModule from '../../files/FileUploaderService';
import type { OrderDraft } from '../../records/orderDraft';
import { Storage } from '../../storage';
import type * as FormModule from './leftDrafts';
import type * as PlaceModule from './placeDraft';
import type * as PlacingModule from './placeVisitorsOrders';
import type * as VisitorsModule from './visitorsOrders';

jest.mock('../../navigation');
jest.mock('../../later', () => ({ ...jest.requireActual('../../later'), later: async () => {} }));

const backend = testBackend();
let core: typeof AuthModule &
  typeof FailuresModule &
  typeof FilesModule &
  typeof FormModule &
  typeof PlaceModule &
  typeof PlacingModule &
  typeof OrdersModule &
  typeof VisitorsModule &
  typeof SignOutModule;

const fields: OrderDraft = {
  topic: 'Sleep',
  subject: 'Nursing',
  description: 'Day & night ',
  product: 1,
  service: 1,
  level: 2,
  language: 1,
  // The server rounds it.
  quantity: 1.0909,
  space: 1,
  words_count: 300,
  number_of_sources: 1,
  style: 1,
  // The sign-up has taken a while.
  deadline: new Date(Date.now() + 2.9 * 3_600_000).toISOString(),
};
const map = { path: 'map.jpg', mime: 'image/jpeg', front_id: 'm1', filename: 'Map.jpg' };
const saved = () => backend.state.orders.filter(({ topic }) => topic === fields.topic);
const orders = () => core.visitorsOrders.value;

beforeAll(() => {
  core = Object.assign(
    {},
    require('..'),
    require('../../auth'),
    require('../../auth/signOut'),
    require('../../failures/errorHandler'),
    require('../../files/FileUploaderService'),
    require('./leftDrafts'),
    require('./placeDraft'),
    require('./placeVisitorsOrders'),
    require('./visitorsOrders'),
  );
});
beforeEach(() => backend.reset());
afterEach(async () => {
  jest.restoreAllMocks();
  await core.signOut();
  await Storage.clear();
  await core.visitorsOrders.restore();
});

async function signIn(person: 'customer' | 'newcomer' | 'writer' = 'customer') {
  const { email, password } = backend.accounts[person];
  await core.Auth.login({ email, password });
  core.Auth.setCurrentUserValue((await core.Auth.getUser()) ?? null);
}

/** What a visitor's form does on "Submit". */
async function submit(changes: OrderDraft = {}, agreed?: number) {
  const { price } = await core.Orders.getPricingCalculate(fields);
  core.visitorsOrders.change('b7c1', {
    fields: { ...fields, ...changes },
    agreed: agreed ?? price,
  });
}

it('places one order, whatever fails on the way', async () => {
  await submit();
  await signIn();
  const told: string[] = [];
  flashes.subscribe(({ text }) => told.push(text));
  const failures = [
    { path: '/order/draft/create/', drop: 'middle' },
    { path: /draft.update/, status: 503 },
    { path: /bidding.create/, status: 500 },
    { path: /bidding.create/, drop: 'middle' },
  ] as const;
  for (const failure of failures) {
    expect(orders()).toMatchObject([{ id: 'b7c1' }]);
    backend.faults.add({ ...failure, times: 1 });
    await core.placeVisitorsOrders();
  }
  expect(saved()).toMatchObject([{ status: 'BIDDING' }]);
  expect(Date.parse(saved()[0]?.deadline ?? '')).toBeGreaterThan(Date.now() + 3 * 3_600_000);
  expect(orders()).toEqual([]);
  // The failures were shown with the waiting order only, not as messages.
  core.showProblem('Something else');
  await until(() => told.includes('Something else'));
  const isMove = (text: string) => text.startsWith('Your deadline has been moved to ');
  expect(told.some(isMove)).toBe(true);
  expect(told.filter((text) => !isMove(text))).toEqual(['Something else']);
});

it('is nobody’s until a customer signs in, and then only theirs', async () => {
  await submit();
  await signIn('writer');
  await core.signOut();
  await signIn('newcomer');
  const mend = backend.faults.add({ path: '/order/draft/create/', status: 503 });
  await core.placeVisitorsOrders();
  await core.signOut();
  mend();
  expect(orders()).toEqual([]);
  await core.visitorsOrders.restore();
  await signIn();
  await core.placeVisitorsOrders();
  expect(saved()).toEqual([]);

  await core.signOut();
  await signIn('newcomer');
  await core.placeVisitorsOrders();
  expect(saved()).toMatchObject([{ status: 'BIDDING', customerId: backend.accounts.newcomer.id }]);
});

it('is placed by "Submit" alone, and not once it is open in a form again', async () => {
  await submit();
  core.takeBack(core.openDraftForm({ isGuest: true }));
  await signIn();
  await core.placeVisitorsOrders();
  expect(saved()).toEqual([]);
  expect(core.openDraftForm({}).fields.value).toEqual(fields);
});

it.each([
  { why: 'another price', agreed: 100, refusal: /^The price is/ },
  {
    why: 'a deadline that has passed',
    changes: { deadline: new Date(Date.now() - 1000).toISOString() },
    refusal: /^Deadline has passed$/,
  },
  { why: 'a change on another phone', elsewhere: { style: 3 }, refusal: /another device/ },
])('waits for its customer because of $why', async ({ agreed, changes, elsewhere, refusal }) => {
  const upload = jest.spyOn(core.FileUploaderService, 'uploadNow').mockReturnValue([]);
  await submit(changes, agreed);
  core.visitorsOrders.change('b7c1', { files: [map] });
  await signIn();
  backend.faults.add({ path: /bidding.create/, times: 1, status: 503 });
  await core.placeVisitorsOrders();
  Object.assign(saved()[0]!, elsewhere);
  await core.placeVisitorsOrders();
  expect(orders()).toMatchObject([{ refusal: expect.stringMatching(refusal) }]);
  expect(saved()).toMatchObject([{ status: 'DRAFT' }]);

  // The form of its draft goes on with its files.
  const order = await core.Orders.getOrder(saved()[0]!.id);
  core.takeBack(core.openDraftForm({ order }));
  expect(upload.mock.calls).toMatchObject([[[map], { order_id: order.id }]]);
  expect(orders()).toEqual([]);
});

it('does not come back when its customer has deleted the draft', async () => {
  await submit();
  await signIn();
  backend.faults.add({ path: /bidding.create/, times: 1, status: 503 });
  await core.placeVisitorsOrders();
  backend.state.orders = backend.state.orders.filter((row) => row !== saved()[0]);
  await core.placeVisitorsOrders();
  expect([saved(), orders()]).toEqual([[], []]);
});

it('is placed once, however late the server shows its draft', async () => {
  await submit();
  await signIn();
  const body = { message: 'Not found' };
  const show = backend.faults.add({ method: 'GET', path: /^\/order\/\d/, status: 404, body });
  await core.placeVisitorsOrders();
  await core.placeVisitorsOrders();
  expect(orders().map(({ refusal }) => refusal)).toEqual([undefined]);
  show();
  await core.placeVisitorsOrders();
  expect([saved(), orders()]).toMatchObject([[{ status: 'BIDDING' }], []]);
});

it('becomes the first draft of a customer who has not submitted it, with its files and writer', async () => {
  core.visitorsOrders.change('b7c1', { fields, files: [map], writer: 2043 });
  await signIn();
  const upload = jest.spyOn(core.FileUploaderService, 'uploadNow').mockReturnValue([]);
  const draft = core.openDraftForm({ fields: { level: 1, size_type: 'Pages' } });
  await draft.saveAll();
  expect(saved()).toMatchObject([{ status: 'DRAFT', level: fields.level }]);
  expect(upload.mock.calls).toMatchObject([[[map], { order_id: draft.id }]]);
  expect(orders()).toEqual([]);
  await core.placeDraft(draft);
  const invites = () => backend.requests.filter(({ path }) => path.endsWith('/invite/'));
  await until(() => invites().length === 1);
});

it('becomes one draft, though its form is closed and opened again before the server has it', async () => {
  core.visitorsOrders.change('b7c1', { fields });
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

it('forgets a chosen writer whose form is closed without an order', async () => {
  core.visitorsOrders.change('b7c1', { writer: 2043 });
  await signIn();
  await core.leaveDraftForm(core.openDraftForm({}));
  expect(orders()).toEqual([]);
});

it('is read again a moment later when the phone could not read it at the start', async () => {
  await Storage.storeData('visitors_orders', JSON.stringify([{ id: 'b7c1', fields, files: [] }]));
  jest.spyOn(Storage, 'getData').mockResolvedValueOnce(undefined);
  await core.visitorsOrders.restore();
  expect(orders()).toEqual([]);
  await until(() => orders().length === 1);
});

it.each(['{', '5', '[5]'])('begins anew when the phone has kept %s', async (damaged) => {
  jest.spyOn(console, 'log').mockImplementationOnce(() => undefined);
  await Storage.storeData('visitors_orders', damaged);
  await core.visitorsOrders.restore();
  expect(orders()).toEqual([]);
});
