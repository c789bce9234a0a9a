import type { Order } from '@/core/records/order';
import { type Backend, startBackend } from '..';
import { balanceOf } from '../money/balance';
import { moneyOf } from '../money/moneyOf';
import { type ApiClient, apiClient } from '../server/apiClient';
import { until } from '../server/until';
import { accountById } from '../server/world';

let backend: Backend;
let customer: ApiClient;
let writer: ApiClient;
let money: number;
/** The path of an order in progress, with $100 in its contract. */
let path: string;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());
beforeEach(async () => {
  backend.reset();
  const { customer: owner, writer: author } = backend.accounts;
  const order = backend.state.orders.find(
    ({ status, customerId, contract }) =>
      status === 'IN_PROGRESS' && customerId === owner.id && contract?.writerId === author.id,
  );
  if (!order?.contract) throw new Error('No order in progress');
  const moves = [{ kind: 'price', amount: 10_000, date: order.created }] as const;
  Object.assign(order.contract, { moves: [...moves], share: 70 });
  backend.state.uploads = [];
  path = `/order/${order.id}`;
  money = moneyOf(backend);
  customer = await apiClient(backend, owner);
  writer = await apiClient(backend, author);
});
afterEach(() => {
  [customer, writer].forEach((one) => one.close());
  expect(moneyOf(backend)).toBe(money);
});

const balances = () =>
  (['customer', 'writer'] as const).map((name) => {
    const account = accountById(backend, backend.accounts[name].id);
    return account ? balanceOf(account) : 0;
  });
/** How much the two balances have changed since the given ones, in cents. */
const since = ([mine = 0, theirs = 0]: number[]) => {
  const [nowMine = 0, nowTheirs = 0] = balances();
  return [nowMine - mine, nowTheirs - theirs];
};
const act = (one: ApiClient, what: string, body: object) =>
  one.call<Order & { code: string }>('POST', `${path}/contract/${what}/`, body);
const reason = (id: number) => ({
  cancellation_type: id,
  extra_data: { description: 'There was no answer to any of my questions for a whole week.' },
});

it('pays in two parts, asks first when nothing was delivered, and takes a tip at the end', async () => {
  const before = balances();
  const first = { percent: 40, confirmed: false };
  expect((await act(customer, 'pay', first)).body.code).toBe('UNABLE_TO_RELEASE_PAYMENT');
  const paid = await act(customer, 'pay', { ...first, confirmed: true });
  expect(paid.body.contract).toMatchObject({ paid: 4_000, paid_percent: 40, remaining: 6_000 });
  expect(since(before)).toEqual([0, 2_800]);
  await until(() => writer.frames.some(({ stream }) => stream === 'wallet'));
  expect((await act(customer, 'pay', { ...first, confirmed: true })).status).toBe(400);

  expect((await act(customer, 'pay-bonus', { amount: 500 })).body.code).toBe('not_completed');
  const end = await act(customer, 'pay', { percent: 100, confirmed: true });
  expect(end.body).toMatchObject({ status: 'COMPLETED', contract: { remaining: 0 } });
  await act(customer, 'pay-bonus', { amount: 500 });
  expect(since(before)).toEqual([-500, 7_500]);
  expect((await customer.call('GET', `${path}/contract/undo-complete/`)).status).toBe(400);
  const invoice = await customer.call<{ link: string }>('GET', `${path}/invoices/actual`);
  expect((await fetch(invoice.body.link)).headers.get('content-type')).toBe('application/pdf');
});

it('pays the writer as much in parts as at once', async () => {
  const order = backend.state.orders.find(({ id }) => path === `/order/${id}`);
  Object.assign(order?.contract?.moves[0] ?? {}, { amount: 1_005 });
  money = moneyOf(backend);
  const before = balances();
  for (const percent of [50, 100]) await act(customer, 'pay', { percent, confirmed: true });
  expect(since(before)).toEqual([0, 704]);
});

it('gives back the rest of a contract canceled at 40 %, and takes it again when that is undone', async () => {
  const before = balances();
  const sent = { ...reason(4), percent: 40, files_ids: [], confirmed: true };
  expect((await act(customer, 'complete', sent)).body).toHaveProperty('error_map.percent');
  const { body } = await act(customer, 'cancel', sent);
  expect(body).toMatchObject({
    status: 'CANCELED',
    can_be_resubmitted: true,
    contract: { paid: 4_000, remaining: 6_000 },
    last_cancellation: { canceled_by_role_type: 'customer' },
  });
  expect(since(before)).toEqual([6_000, 2_800]);
  expect((await writer.call('GET', `${path}/contract/undo-cancel/`)).status).toBe(400);

  const undo = () => customer.call<Order>('GET', `${path}/contract/undo-cancel/`);
  const replies = await Promise.all([undo(), undo()]);
  expect(replies.map(({ status }) => status).sort()).toEqual([200, 400]);
  expect(since(before)).toEqual([0, 2_800]);
});

it('completes from 70 % on and says that it was underpaid', async () => {
  const before = balances();
  const sent = { ...reason(5), percent: 70, confirmed: true };
  expect((await act(customer, 'cancel', sent)).body).toHaveProperty('error_map.percent');
  const { body } = await act(customer, 'complete', sent);
  expect(body).toMatchObject({ status: 'COMPLETED', contract: { paid_percent: 70 } });
  expect(body.last_cancellation?.cancellation_type.name).toBe('The quality is not good enough');
  expect(since(before)).toEqual([3_000, 4_900]);
});

it('lets a writer give up and come back while the customer can still pay', async () => {
  const before = balances();
  const { body } = await act(writer, 'cancel', reason(31));
  expect(body).toMatchObject({ status: 'CANCELED', canceled_by: 'executor' });
  expect(body).not.toHaveProperty('can_be_resubmitted');
  expect(since(before)).toEqual([10_000, 0]);
  await writer.call('GET', `${path}/contract/undo-cancel/`);
  expect(since(before)).toEqual([0, 0]);
  expect((await act(writer, 'pay', { percent: 100, confirmed: true })).status).toBe(400);
});

it('adds funds from the balance and says what is missing', async () => {
  const [balance = 0] = balances();
  const check = await act(customer, 'add-funds/check', { amount: balance + 700 });
  expect(check.body).toMatchObject({ amount_to_deposit: 700 });
  expect((await act(customer, 'add-funds', { amount: balance + 700 })).status).toBe(400);
  expect((await act(customer, 'add-funds', { amount: 300_000 })).status).toBe(400);
  const { body } = await act(customer, 'add-funds', { amount: 1_000 });
  expect(body.contract).toMatchObject({ total: 11_000, added_funds: 1_000, remaining: 11_000 });
});

it('keeps one review of an order, which its customer changes and deletes', async () => {
  const id = Number(path.split('/')[2]);
  const review = { order: id, rate_value: 5, comment: '' };
  const post = () => customer.call<{ id: number }>('POST', '/order/reviews/create/', review);
  expect((await post()).status).toBe(400);
  await act(customer, 'pay', { percent: 100, confirmed: true });
  const replies = await Promise.all([post(), post()]);
  expect(replies.map(({ status }) => status).sort()).toEqual([200, 400]);
  const own = `/order/reviews/${replies.find(({ status }) => status === 200)?.body.id}`;
  const changed = { rate_value: 2, comment: 'I found mistakes.' };
  expect((await writer.call('PATCH', `${own}/edit/`, changed)).status).toBe(404);
  await customer.call('PATCH', `${own}/edit/`, changed);
  const read = async () => (await writer.call<Order>('GET', `${path}/`)).body.review;
  expect(await read()).toMatchObject({ rate_value: 2, review_comment: 'I found mistakes.' });
  await customer.call('DELETE', `${own}/`);
  expect(await read()).toBeNull();
});
