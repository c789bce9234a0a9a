import { testBackend } from '../../../../scripts/testBackend';
import type * as AuthModule from '../../auth';
import type * as EventsModule from '../../live/appEvents';
import type * as DraftModule from './Draft';
import type * as PlacingModule from './placeDraft';

const HOUR_MS = 3_600_000;
const backend = testBackend();
let Draft: typeof DraftModule.Draft;
let placeDraft: typeof PlacingModule.placeDraft;

beforeAll(async () => {
  const { Auth } = require('../../auth') as typeof AuthModule;
  ({ Draft } = require('./Draft'));
  ({ placeDraft } = require('./placeDraft'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const inHours = (hours: number) => new Date(Date.now() + hours * HOUR_MS).toISOString();

it('places nothing at a price that the customer has not seen', async () => {
  const draft = new Draft();
  await draft.create({ product: 1, quantity: 4, deadline: inHours(49) });
  const seen = draft.order.value?.price;
  const row = backend.state.orders.find(({ id }) => id === draft.id);
  // The form has stood open for a day.
  if (row) row.deadline = inHours(20);
  await expect(placeDraft(draft, { agreed: seen })).rejects.toMatchObject({
    message: expect.stringMatching(/^The price is \$\d+\.\d\d now/),
  });
  expect(row?.status).toBe('DRAFT');
  await placeDraft(draft, { agreed: draft.order.value?.price });
  expect(row?.status).toBe('BIDDING');
});

it('places what the customer has in view, whatever another phone has made of the draft', async () => {
  const values = { topic: 'Tides', quantity: 4, deadline: inHours(49) };
  const draft = new Draft();
  await draft.create({ ...values, product: 1 });
  const row = backend.state.orders.find(({ id }) => id === draft.id);
  if (row) Object.assign(row, { quantity: 9, promocode: 'NURSING15' });
  const fields = { ...values, promocode: null };
  await placeDraft(draft, { values: fields, agreed: draft.order.value?.price });
  expect(row).toMatchObject({ status: 'BIDDING', quantity: 4, promocode: null });
});

it('invites the writer whom the order is for, also when nobody hears that it worked', async () => {
  const { appEvents }: typeof EventsModule = require('../../live/appEvents');
  const draft = new Draft();
  await draft.create({ product: 1, quantity: 4, deadline: inHours(49) });
  backend.faults.add({ path: /invite/, times: 1, drop: 'middle' });
  const invited = new Promise((resolve) => appEvents.on('writers:INVITED', resolve));
  await placeDraft(draft, { writers: [backend.accounts.writer.id, null] });
  expect(await invited).toMatchObject({ order: draft.id, writer: backend.accounts.writer.id });
});
