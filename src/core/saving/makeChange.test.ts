import { type Backend, startBackend } from '../../../backend';
import type * as AuthModule from '../auth';
import { connectionError } from '../http/apiError';
import type * as OrdersModule from '../orders';
import type * as ChangeOrderModule from '../orders/changeOrder';
import type * as ActionsModule from '../writers/writerActions';
import { outcomeUnknown } from './makeChange';

const ORDER = 40_344;
const block = { method: 'POST', path: '/customers/block-executor/' };

let backend: Backend;
let Orders: typeof OrdersModule.Orders;
let changeOrder: typeof ChangeOrderModule.changeOrder;
let markBlocked: typeof ActionsModule.markBlocked;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  const { Auth }: typeof AuthModule = require('../auth');
  ({ Orders } = require('../orders'));
  ({ changeOrder } = require('../orders/changeOrder'));
  ({ markBlocked } = require('../writers/writerActions'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});
afterAll(() => backend.close());
beforeEach(() => {
  backend.faults.clear();
  backend.requests.length = 0;
});

const writer = () => backend.accounts.writer.id;
const isBlocked = () =>
  backend.state.accounts.some(({ blockedWriters }) => blockedWriters.includes(writer()));
const timesSent = () => backend.requests.filter(({ method }) => method === 'POST').length;

it('takes a change for done when only its answer was lost', async () => {
  backend.faults.add({ ...block, times: 1, drop: 'middle' });
  await markBlocked(writer(), true);
  expect(isBlocked()).toBe(true);
  await markBlocked(writer(), false);

  backend.faults.add({ ...block, times: 1, drop: 'before' });
  await expect(markBlocked(writer(), true)).rejects.toBe(connectionError);
  expect(isBlocked()).toBe(false);
});

it('says when nobody can tell, and finds out before it sends again', async () => {
  const mend = backend.faults.add({ path: `/profile/${writer()}/`, drop: 'before' });
  backend.faults.add({ ...block, times: 1, drop: 'middle' });
  await expect(markBlocked(writer(), true)).rejects.toBe(outcomeUnknown);
  mend();
  await markBlocked(writer(), true);
  expect([isBlocked(), timesSent()]).toEqual([true, 1]);
  await markBlocked(writer(), false);
});

it('sends opposite changes one after the other', async () => {
  backend.faults.add({ ...block, times: 1, delayMs: 150 });
  await Promise.all([markBlocked(writer(), true), markBlocked(writer(), false)]);
  expect(isBlocked()).toBe(false);
});

it('takes no refusal for a lost answer, whatever the order says', async () => {
  await Orders.contractPay(ORDER, 60, true);
  const release = changeOrder(
    ORDER,
    () => Orders.contractPay(ORDER, 45, true),
    ({ contract }) => (contract?.paid_percent ?? 0) >= 45,
  );
  await expect(release).rejects.toMatchObject({ error_map: expect.anything() });
});
