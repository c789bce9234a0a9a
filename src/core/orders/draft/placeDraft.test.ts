import type * as OrdersModule from '..';
import { until } from '../../../../backend/server/until';
import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type * as EventsModule from '../../live/appEvents';
import type { DraftFields } from '../../records/orderDraft';
import type * as DraftModule from './AutoSavedDraft';
import type * as PlacingModule from './placeDraft';
import type * as WritersModule from './writersOfDraft';

const HOUR_MS = 3_600_000;
const backend = testBackend();
let Orders: typeof OrdersModule.Orders;
let AutoSavedDraft: typeof DraftModule.AutoSavedDraft;
let placeDraft: typeof PlacingModule.placeDraft;

beforeAll(async () => {
  const { Auth } = require('../../auth') as typeof AuthModule;
  ({ Orders } = require('..'));
  ({ AutoSavedDraft } = require('./AutoSavedDraft'));
  ({ placeDraft } = require('./placeDraft'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const inHours = (hours: number) => new Date(Date.now() + hours * HOUR_MS).toISOString();

/** A draft with these values, and how the server keeps it. */
async function make(fields: DraftFields, writers?: number[]) {
  const draft = new AutoSavedDraft({ fields: { product: 1, quantity: 4, ...fields }, writers });
  await draft.saveAll();
  const row = backend.state.orders.find(({ id }) => id === draft.id)!;
  return { draft, row, price: draft.order.value?.price };
}

it('places nothing at a price that the customer has not seen', async () => {
  const { draft, row, price } = await make({ deadline: inHours(49) });
  // The form has stood open for a day.
  draft.take({ deadline: inHours(20) });
  await expect(placeDraft(draft, price)).rejects.toMatchObject({
    message: expect.stringMatching(/^The price is \$\d+\.\d\d now/),
  });
  expect(row.status).toBe('DRAFT');
  // At a lower price, the customer is not asked.
  await placeDraft(draft, Number(draft.order.value?.price) + 1);
  expect(row.status).toBe('BIDDING');
});

it('places what the customer has in view, whatever another phone has made of the draft', async () => {
  const { draft, row, price } = await make({
    topic: 'Tides',
    promocode: null,
    deadline: inHours(49),
    new_vas_features: [
      { feature_id: 61, is_selected: true },
      { feature_id: 62, is_selected: false },
    ],
  });
  Object.assign(row, { quantity: 9, promocode: 'NURSING15', addOns: [62] });
  await placeDraft(draft, price);
  expect(row).toMatchObject({ status: 'BIDDING', quantity: 4, promocode: null, addOns: [61] });
});

it('is over only when the server shows the order as placed', async () => {
  const { draft, row, price } = await make({ deadline: inHours(49) });
  backend.faults.add({ path: `/order/${row.id}/`, times: 3, body: { ...row, status: 'DRAFT' } });
  await placeDraft(draft, price);
  expect(await Orders.getOrder(row.id)).toMatchObject({ status: 'BIDDING' });
});

it('uploads a file again whose upload has failed', async () => {
  const { draft, price } = await make({ deadline: inHours(49) });
  const announced = () => backend.requests.filter(({ path }) => path.includes('direct-upload'));
  backend.faults.add({ path: /direct-upload/, status: 503, times: 2 });
  const blob = new Blob(['A map']);
  draft.files.next([
    { path: 'map.jpg', blob, mime: 'image/jpeg', front_id: 'm1', filename: 'Map.jpg' },
  ]);
  await until(() => announced().length === 1);
  await placeDraft(draft, price);
  await until(() => announced().length === 2);
});

it('counts as placed only if the order on the server has its values', async () => {
  const { draft, row } = await make({ topic: 'Tides', deadline: inHours(49) });
  Object.assign(row, { topic: 'Dreams', status: 'BIDDING' });
  expect(await placeDraft(draft)).toBeUndefined();
  // The first press may have worked although its reply was lost.
  row.topic = 'Tides';
  expect(await placeDraft(draft)).toMatchObject({ id: row.id });
});

it('is not placed without its files when another phone has deleted it', async () => {
  const { draft, row } = await make({ topic: 'Tides', deadline: inHours(49) });
  backend.state.orders = backend.state.orders.filter((one) => one !== row);
  expect(await placeDraft(draft)).toBeUndefined();
  expect(draft.order.value).toMatchObject({ status: 'DRAFT', topic: 'Tides' });
  // The customer has been told that the files are gone.
  expect(await placeDraft(draft)).toMatchObject({ status: 'BIDDING' });
});

it('is placed another day with a deadline that can be kept, and invites each writer once', async () => {
  const { appEvents }: typeof EventsModule = require('../../live/appEvents');
  const writer = backend.accounts.writer.id;
  const { row } = await make({ deadline: inHours(2) }, [writer, writer]);
  const draft = new AutoSavedDraft({ order: { id: row.id } });
  backend.requests.length = 0;
  backend.faults.add({ path: /invite\/$/, times: 1, drop: 'middle' });
  const invited = new Promise((resolve) => appEvents.on('writers:INVITED', resolve));
  await placeDraft(draft);
  expect(row.status).toBe('BIDDING');
  expect(Date.parse(row.deadline)).toBeGreaterThan(Date.now() + 2.9 * HOUR_MS);
  // The reply to the invitation is lost.
  expect(await invited).toMatchObject({ order: draft.id, writer });
  const invitations = () => backend.requests.filter(({ path }) => path.endsWith('/invite/'));
  await until(() => invitations().length > 0);
  expect(invitations()).toHaveLength(1);
});

it('invites a writer later if the request was lost, but not one who has declined', async () => {
  const { inviteWriters }: typeof WritersModule = require('./writersOfDraft');
  const writer = backend.accounts.writer.id;
  const { row } = await make({ deadline: inHours(49) }, [writer, 2043]);
  row.status = 'BIDDING';
  const [invite] = backend.state.invites;
  const declined = { ...invite!, id: 990, order_id: row.id, writerId: writer, state: 'DECLINED' };
  backend.state.invites.unshift(declined as typeof invite & object);
  backend.faults.add({ path: /invite\/$/, times: 1, drop: 'before' });
  await inviteWriters(row.id);
  backend.requests.length = 0;
  await Promise.all([inviteWriters(row.id), inviteWriters(row.id)]);
  const sent = backend.requests.filter(({ path }) => path.endsWith('/invite/'));
  expect(sent).toMatchObject([{ body: { executor: 2043 } }]);
});
