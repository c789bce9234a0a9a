import type { OrderBid } from '@/core/records/bid';
import type { Order, OrderListItem } from '@/core/records/order';
import { testClients } from '../../scripts/testClients';
import { balanceOf } from '../money/balance';
import { moneyOf } from '../money/moneyOf';
import { WITHOUT_BIDS } from '../records/seededOrders';
import { type ApiClient, apiClient } from '../server/apiClient';
import { until } from '../server/until';
import { accountById } from '../server/world';

type Page<Row> = { objects: Row[]; total: number };

const { backend, customer, writer } = testClients();

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const paper = () => ({
  product: 13,
  service: 1,
  level: 2,
  language: 1,
  quantity: 4,
  space: 1,
  words_count: 1100,
  size_type: 'Pages',
  deadline: inHours(100),
  topic: 'The quiet hour in libraries',
  subject: 'Sociology',
  description: 'Four pages.',
  is_private: 0,
});

async function listed(one: ApiClient, role: string, query: string) {
  const { body } = await one.call<Page<OrderListItem>>('GET', `/order/${role}/list/?${query}`);
  return body.objects.map(({ id }) => id);
}

async function placed(changes: object = {}) {
  const { body } = await customer.call<Order>('POST', '/order/draft/create/', paper());
  const path = `/order/draft/update/${body.id}/`;
  const { body: draft } = await customer.call<Order>('PATCH', path, changes);
  const reply = await customer.call<Order>('PUT', `/order/bidding/create/${body.id}/`);
  return { draft, order: reply.body, status: reply.status };
}

it('offers what a customer places to the writers, at the price that the draft named', async () => {
  const { draft, order } = await placed({ promocode: 'FRIENDS20', subject: 'Nursing' });
  expect(draft).toMatchObject({ status: 'DRAFT', discount: 20, category: 77 });
  expect(order).toMatchObject({ status: 'BIDDING', price: draft.price, bids_count: 0 });

  await until(() => writer.frames.some(({ stream }) => stream === 'order'));
  expect(writer.frames.find(({ stream }) => stream === 'order')?.payload).toMatchObject({
    event: 'new',
    state: 'available',
    object: { id: order.id, topic: order.topic, price: order.price },
  });
  expect((await listed(writer, 'writer', 'status=available&sort=new_first'))[0]).toBe(order.id);
  expect(await listed(customer, 'customer', 'status=opened')).toContain(order.id);
  const codes = await customer.call<Page<object>>('GET', '/promocode/available/');
  expect(codes.body.objects).toContainEqual(
    expect.objectContaining({ promocode: 'FRIENDS20', available: 2 }),
  );

  // The request is sent again, as after a lost reply.
  const again = await customer.call<Order>('PUT', `/order/bidding/create/${order.id}/`);
  expect([again.status, again.body.id]).toEqual([200, order.id]);
});

it.each<[string, object, string]>([
  ['a deadline in two hours', { deadline: inHours(2) }, 'deadline_passed'],
  ['a draft that is gone', {}, 'not_found'],
])('places no order with %s', async (_what, changes, code) => {
  const { body: draft } = await customer.call<Order>('POST', '/order/draft/create/', paper());
  await customer.call('PATCH', `/order/draft/update/${draft.id}/`, changes);
  if (code === 'not_found') await customer.call('DELETE', `/order/draft/discard/${draft.id}/`);
  const { status, body } = await customer.call('PUT', `/order/bidding/create/${draft.id}/`);
  expect(status).toBeGreaterThanOrEqual(400);
  expect(body).toMatchObject({ code });
});

it.each([
  [{ category: 75 }, { subject: 'Physics', category: 75, subject_other_description: null }],
  [
    { category: 88, subject_other_description: 'Tides' },
    { subject: 'Tides', category: 88, subject_other_description: 'Tides' },
  ],
])('takes the subject as the older forms name it: %j', async (sent, subject) => {
  expect((await placed(sent)).draft).toMatchObject(subject);
});

it('names the field of a draft that is wrong', async () => {
  const wrong = { ...paper(), level: 77 };
  const { body } = await customer.call('POST', '/order/draft/create/', wrong);
  expect(body).toHaveProperty('error_map.level');
});

it('shows a private order only to those who are invited, from that moment on', async () => {
  const { order } = await placed({ is_private: 1 });
  const read = () => writer.call<Order>('GET', `/order/${order.id}/`);
  expect((await read()).status).toBe(404);
  expect(await listed(writer, 'writer', 'status=available')).not.toContain(order.id);

  const executor = backend.accounts.writer.id;
  await customer.call('POST', `/order/bid/${order.id}/invite/`, { executor });
  expect((await read()).body).toMatchObject({ has_invite: true, invite_state: 'OPENED' });
  expect(await listed(writer, 'writer', 'status=available&filter=invited')).toContain(order.id);
  expect((await customer.call('POST', `/order/bid/${order.id}/invite/`, { executor })).status).toBe(
    400,
  );
});

it('keeps contracts to their two sides', async () => {
  const foreign = backend.state.orders.find(
    ({ contract, customerId }) =>
      contract &&
      contract.writerId !== backend.accounts.writer.id &&
      customerId === backend.accounts.customer.id,
  );
  const path = `/order/${foreign?.id}/`;
  expect((await customer.call<Order>('GET', path)).body.contract?.total).toBeGreaterThan(0);
  expect((await writer.call('GET', path)).status).toBe(404);
  const other = backend.state.orders.find(({ customerId }) => customerId === 1101);
  expect((await customer.call('GET', `/order/${other?.id}/`)).status).toBe(404);
  expect((await customer.call('POST', `/order/${other?.id}/to-private/`)).status).toBe(404);
});

it('sells more pages from the balance, and no money appears or vanishes', async () => {
  const path = '/order/40344';
  const account = accountById(backend, backend.accounts.customer.id);
  const [money, balance] = [moneyOf(backend), account ? balanceOf(account) : 0];
  const size = { quantity: 2 };
  const extra = await customer.call<{ price: number }>(
    'POST',
    `${path}/extra-quantity/get-price/`,
    size,
  );
  const { price } = extra.body;
  const before = (await customer.call<Order>('GET', `${path}/`)).body;
  const add = `${path}/contract/add-quantity/?version=2`;
  const { body: after } = await customer.call<Order>('POST', add, size);
  expect(after).toMatchObject({
    quantity: before.quantity + 2,
    contract: { total: (before.contract?.total ?? 0) + price, added_quantity_price: price },
  });
  await until(() => customer.frames.some(({ stream }) => stream === 'wallet'));
  const wallet = customer.frames.find(({ stream }) => stream === 'wallet');
  expect(wallet?.payload).toEqual({ balance: balance - price });
  expect(moneyOf(backend)).toBe(money);

  const tooMuch = await customer.call('POST', add, { quantity: 300 });
  expect(tooMuch.body).toMatchObject({ code: 'not_enough_funds' });
  expect((await customer.call<Order>('GET', `${path}/`)).body.quantity).toBe(after.quantity);
});

it('asks the writers to confirm their bids once the order says more', async () => {
  const bid = async () => {
    const { body } = await customer.call<Page<OrderBid>>('GET', '/order/customer/40336/bids/');
    return body.objects.find(({ executor }) => executor.id === backend.accounts.writer.id);
  };
  expect(await bid()).toMatchObject({ confirmed: true });
  const comment = { order: 40_336, text: 'Please use British spelling.' };
  await customer.call('POST', '/comments/description/create/', comment);
  expect(await bid()).toMatchObject({ confirmed: false });
  const unconfirmed = 'status=bidding&filter=unconfirmed';
  expect(await listed(writer, 'writer', unconfirmed)).toContain(40_336);
  await until(() => writer.frames.some(({ stream }) => stream === 'writer_badges'));
  const { body } = await writer.call<Order>('GET', '/order/40336/');
  expect(body.new_comments).toBe(1);
});

it('takes a canceled order off the lists of the writers', async () => {
  await writer.call('POST', '/order/writer/40357/save/');
  const reason = { cancellation_type: 11, extra_data: { description: '' } };
  await customer.call('POST', '/order/bid/40357/cancel_order/', reason);
  expect(await listed(writer, 'writer', 'status=available')).not.toContain(WITHOUT_BIDS);
  expect(await listed(customer, 'customer', 'status=closed')).toContain(WITHOUT_BIDS);
  await until(() => writer.frames.length > 2);
  const told = writer.frames.filter(({ stream }) => stream === 'order');
  expect(told.map(({ payload }) => payload)).toEqual([
    { type: 'order', event: 'canceled', object: { id: WITHOUT_BIDS, is_list_hidden: true } },
    { type: 'order', event: 'remove_from_saved', order_id: WITHOUT_BIDS },
  ]);
});

it.each<[string, (rows: OrderListItem[]) => boolean]>([
  ['subject=77,79', (rows) => rows.every(({ category }) => [77, 79].includes(category ?? 0))],
  ['level=5&type=13', (rows) => rows.every(({ level, product }) => level === 5 && product === 13)],
  ['budget_max=9000', (rows) => rows.every(({ price = 0 }) => price <= 9_000)],
  ['filter=saved', (rows) => rows.length === 2],
  ['search=fail%C3%BAre', (rows) => rows[0]?.topic?.includes('heart failure') ?? false],
  [
    'sort=price_low_first',
    (rows) => rows.every(({ price = 0 }, at) => price >= (rows[at - 1]?.price ?? 0)),
  ],
])('lists the available orders with %s', async (query, isRight) => {
  const path = `/order/writer/list/?status=available&limit=50&${query}`;
  const { body } = await writer.call<Page<OrderListItem>>('GET', path);
  expect(body.total).toBeGreaterThan(0);
  expect(body.objects).toHaveLength(body.total);
  expect(isRight(body.objects)).toBe(true);
});

it('gives a guest the price, and the prepared order only to who signed in with it', async () => {
  const feature = encodeURIComponent(JSON.stringify({ feature_id: 61, is_selected: true }));
  const query = `p_id=1&product=13&level=2&quantity=4&new_vas_features=${feature}`;
  const reply = await fetch(`${backend.origin}/api/pricing/calculate/?${query}`);
  expect(await reply.json()).toMatchObject({
    price: expect.any(Number),
    vas_features: [{ id: 61, value: 999 }, { is_benefit: true }],
  });

  const order = { ...paper(), front_order_id: 'b7c1' };
  const guest = { ...backend.accounts.newcomer, front_order_id: 'b7c1' };
  const newcomer = await apiClient(backend, guest);
  expect((await customer.call('POST', '/order/draft/create/', order)).status).toBe(400);
  expect((await newcomer.call('POST', '/order/draft/create/', order)).status).toBe(200);
  newcomer.close();
});

it('locks, archives and brings back an order that is over', async () => {
  const path = '/order/40331';
  expect((await customer.call('PUT', `${path}/archive/`)).status).toBe(400);
  await customer.call('POST', '/order/customer/40331/lock/', { locked: true });
  await customer.call('PUT', `${path}/archive/`);
  const archived = async (one: ApiClient) =>
    (await one.call<Order>('GET', `${path}/`)).body.archived;
  expect([await archived(customer), await archived(writer)]).toEqual([true, false]);

  const open = (password: string) => customer.call('PUT', `${path}/unzip/`, { password });
  expect((await open('guessed')).body).toHaveProperty('error_map.password');
  await open(backend.accounts.customer.password);
  expect(await archived(customer)).toBe(false);
  const running = await customer.call('POST', '/order/customer/40344/lock/', { locked: true });
  expect(running.status).toBe(400);
});

it('moves a deadline only away from today', async () => {
  const { body } = await customer.call<Order>('GET', '/order/40344/');
  const extend = (hours: number) => {
    const initial_deadline = new Date(Date.parse(body.deadline) + hours * 3_600_000).toISOString();
    return customer.call('POST', '/order/deadline/40344/', { initial_deadline });
  };
  expect((await extend(-1)).body).toMatchObject({ code: 'deadline_too_early' });
  expect((await extend(5_000)).body).toMatchObject({ code: 'deadline_too_late' });
  const { body: extended } = await extend(24);
  await until(() => writer.frames.some(({ stream }) => stream === 'in-app-notifications'));
  expect((await writer.call<Order>('GET', '/order/40344/')).body).toMatchObject({
    ...(extended as object),
    price: body.price,
  });
});
