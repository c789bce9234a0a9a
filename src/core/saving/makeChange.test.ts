import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import { connectionError, isSessionOver } from '../http/apiError';
import { later } from '../later';
import type * as ShownLateModule from '../live/changeShownLate';
import type * as OrdersModule from '../orders';
import type * as ChangeOrderModule from '../orders/changeOrder';
import type * as PrivateModule from '../orders/setPrivate';
import type { PublicProfile } from '../records/account';
import type * as ActionsModule from '../writers/writerActions';
import { deleteRecord } from './deleteRecord';

const ORDER = 40_344;
const OPEN = 40_357;
const block = { method: 'POST', path: '/customers/block-executor/' };

const backend = testBackend();
let Orders: typeof OrdersModule.Orders;
let changeOrder: typeof ChangeOrderModule.changeOrder;
let setPrivate: typeof PrivateModule.setPrivate;
let actions: typeof ActionsModule;
let markBlocked: typeof ActionsModule.markBlocked;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../auth');
  ({ Orders } = require('../orders'));
  ({ changeOrder } = require('../orders/changeOrder'));
  ({ setPrivate } = require('../orders/setPrivate'));
  actions = require('../writers/writerActions');
  ({ markBlocked } = actions);
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});
beforeEach(() => {
  backend.faults.clear();
  backend.requests.length = 0;
});

const writer = () => backend.accounts.writer.id;
const isBlocked = () =>
  backend.state.accounts.some(({ blockedWriters }) => blockedWriters.includes(writer()));
const open = () => backend.state.orders.find(({ id }) => id === OPEN);
const invite = () => backend.state.invites.find(({ order_id }) => order_id === OPEN);
const favourites = () => backend.state.accounts.map(({ favouriteWriters }) => favouriteWriters);
const liked = () => ({ id: writer(), is_favourite: false }) as PublicProfile;

it('takes a change for done when only its answer was lost', async () => {
  backend.faults.add({ ...block, times: 1, drop: 'middle' });
  await markBlocked(writer(), true);
  expect(isBlocked()).toBe(true);
  await markBlocked(writer(), false);

  // The server still works on it when the connection is lost, also for the next reading.
  backend.faults.add({ ...block, times: 1, cutAfterMs: 50, delayMs: 700 });
  const restore = backend.faults.add({ method: 'GET', path: /./, drop: 'before' });
  void later(300).then(restore);
  await markBlocked(writer(), true);
  expect(isBlocked()).toBe(true);
  await markBlocked(writer(), false);

  backend.faults.add({ ...block, times: 1, drop: 'before' });
  await expect(markBlocked(writer(), true)).rejects.toBe(connectionError);
  expect(isBlocked()).toBe(false);
});

it.each<[string, RegExp, () => Promise<unknown>, () => unknown]>([
  ['an invitation', /invite/, () => actions.inviteWriter(OPEN, writer()), () => invite()?.state],
  ['a favourite', /favourite/, () => actions.toggleFavourite(liked()), () => favourites()],
  ['a switch to private', /to-private/, () => setPrivate(OPEN, true), () => open()?.is_private],
])('%s whose answer is lost counts as made', async (_what, path, change, find) => {
  const before = JSON.stringify(find());
  backend.faults.add({ path, times: 1, drop: 'middle' });
  await change();
  expect(JSON.stringify(find())).not.toBe(before);
  expect(backend.requests.filter(({ method }) => method !== 'GET')).toHaveLength(1);
});

it('has everything read again when the server shows a change only a moment later', async () => {
  const { changeShownLate }: typeof ShownLateModule = require('../live/changeShownLate');
  const readAgain = new Promise<void>((resolve) => changeShownLate.subscribe(resolve));
  const body = { id: OPEN, is_private: true };
  backend.faults.add({ path: `/order/${OPEN}/`, times: 1, body });
  await setPrivate(OPEN, false);
  await readAgain;
});

it('sends opposite changes one after the other', async () => {
  backend.faults.add({ ...block, times: 1, delayMs: 150 });
  await Promise.all([markBlocked(writer(), true), markBlocked(writer(), false)]);
  expect(isBlocked()).toBe(false);
});

it('does no harm when the same is released again, and shows what is refused for other reasons', async () => {
  const release = (percent: number) =>
    changeOrder(
      ORDER,
      () => Orders.contractPay(ORDER, percent, true),
      ({ contract }) => (contract?.paid_percent ?? 0) >= percent,
    );
  await release(45);
  await expect(release(45)).resolves.toMatchObject({ contract: { paid_percent: 45 } });
  await expect(release(101)).rejects.toMatchObject({ kind: 'refused' });
  // This order takes no more bids: the refusal must not count as an invitation sent earlier.
  await expect(actions.inviteWriter(ORDER, writer())).rejects.toMatchObject({ kind: 'refused' });
});

it('does not count a record as deleted because the session has ended', async () => {
  const { Auth }: typeof AuthModule = require('../auth');
  Auth.setCurrentUserValue(await Auth.getUser());
  backend.sessions.clear();
  const deletion = deleteRecord(
    () => Orders.discardDraft(OPEN),
    () => Orders.getOrder(OPEN),
  );
  expect(isSessionOver(await deletion.catch((failure: unknown) => failure))).toBe(true);
});
