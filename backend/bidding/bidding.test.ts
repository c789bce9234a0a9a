import type { HirePreview, HireResult, OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { testClients } from '../../scripts/testClients';
import { until } from '../server/until';
import { accountById } from '../server/world';

const { backend, customer, writer } = testClients();

/** An order of the customer that waits for bids and has none of the writer's. */
async function openOrder(): Promise<Order> {
  const deadline = new Date(Date.now() + 100 * 3_600_000).toISOString();
  const paper = { product: 13, service: 1, level: 2, language: 1, quantity: 2, space: 1 };
  const sent = { ...paper, words_count: 550, size_type: 'Pages', deadline, is_private: 0 };
  const text = { topic: 'Tides', subject: 'Sociology', description: 'Two pages.' };
  const { body } = await customer.call<Order>('POST', '/order/draft/create/', { ...sent, ...text });
  return (await customer.call<Order>('PUT', `/order/bidding/create/${body.id}/`)).body;
}

const bid = (order: Order, price = order.price) =>
  writer.call<OrderBid>('POST', `/order/bid/${order.id}/create/`, { price });
const bidOf = async ({ id }: Order) => (await writer.call<Order>('GET', `/order/${id}/`)).body.bid;

it('brings a bid to its customer, who hires the writer once however often it is pressed', async () => {
  const order = await openOrder();
  const { body: placed } = await bid(order, order.price + 100);
  await until(() => customer.frames.some(({ stream }) => stream === 'bid'));
  expect(customer.frames.find(({ stream }) => stream === 'bid')?.payload).toMatchObject({
    event: 'new',
    object: { id: placed.id, order_id: order.id, price: order.price + 100 },
    badges: { unread: 1 },
  });

  const path = `/order/bid/${placed.id}/approve/`;
  const { body: preview } = await customer.call<HirePreview>('GET', path);
  expect(preview).toMatchObject({ status: true, contract_total_amount: placed.price });
  const presses = await Promise.all([1, 2].map(() => customer.call<HireResult>('PUT', path)));
  const [hired, ...refused] = presses.toSorted((one, other) => one.status - other.status);
  expect(hired?.body).toMatchObject({ order: order.id, price: placed.price });
  expect(refused).toMatchObject([{ status: 400, body: { code: 'order_closed' } }]);

  const after = (await customer.call<Order>('GET', `/order/${order.id}/`)).body;
  expect(after).toMatchObject({
    status: 'IN_PROGRESS',
    contract: { total: placed.price, paid: 0 },
  });
  const { transactions } = accountById(backend, backend.accounts.customer.id) ?? {};
  const booked = transactions?.filter((row) => row.order?.order_id === order.id);
  expect(booked).toMatchObject([{ amount: -preview.contract_total_amount }]);
  expect((await writer.call<Order>('GET', `/order/${order.id}/`)).body.status).toBe('IN_PROGRESS');
});

it('asks the writer to confirm once the order has changed, and hires nobody before', async () => {
  const order = await openOrder();
  const { body: placed } = await bid(order);
  const comment = { order: order.id, text: 'Please write about the North Sea.' };
  await customer.call('POST', '/comments/description/create/', comment);
  const hiring = await customer.call('PUT', `/order/bid/${placed.id}/approve/`);
  expect(hiring).toMatchObject({ status: 400, body: { code: 'bid_not_confirmed' } });

  const price = order.price + 500;
  await writer.call('POST', `/order/bid/${placed.id}/confirm/`, { price });
  expect(await bidOf(order)).toMatchObject({ confirmed: true, price });

  // Once the writer is hired, a change of the order needs no confirmation.
  expect((await customer.call('PUT', `/order/bid/${placed.id}/approve/`)).status).toBe(200);
  await customer.call('POST', '/comments/description/create/', comment);
  expect(await bidOf(order)).toMatchObject({ confirmed: true });
});

it('lets a writer cancel a bid, take that back, and answer a decline with a new price', async () => {
  const order = await openOrder();
  const { body: placed } = await bid(order);
  const path = `/order/bid/${placed.id}`;
  await writer.call('POST', `${path}/cancel/?version=2`, { reason: 1 });
  expect(await bidOf(order)).toMatchObject({ status: 'CANCELED', cancel_status: 'BID_CANCELED' });
  expect((await customer.call('POST', `${path}/undecline/`)).status).toBe(400);
  await writer.call('POST', `${path}/uncancel/`);
  const declined = await customer.call<OrderBid>('POST', `${path}/decline/`);
  expect(declined.body.executor.id).toBe(backend.accounts.writer.id);
  const changed = { price: order.price + 200, reason: '3' };
  await writer.call('PATCH', `${path}/edit/?version=2`, changed);
  expect(await bidOf(order)).toMatchObject({ status: 'OPENED', price: changed.price });
});

it.each<[string, (order: Order) => Promise<{ status: number; body: object }>, object]>([
  ['below the price', (order) => bid(order, order.price - 1), { error_map: { price: [{}] } }],
  ['above $10,000', (order) => bid(order, 1_000_001), { error_map: { price: [{}] } }],
  ['twice', async (order) => (await bid(order), bid(order)), { code: 'has_bid' }],
  [
    'to a customer who blocked the writer',
    async (order) => {
      const executor = backend.accounts.writer.id;
      await customer.call('POST', '/customers/block-executor/', { executor });
      return bid(order);
    },
    { code: 'not_found' },
  ],
  [
    'beyond the limit',
    (order) => {
      const { user } = accountById(backend, backend.accounts.writer.id) ?? {};
      if (user?.bidding_limit) user.bidding_limit.bids_created = user.bidding_limit.bids_limit;
      return bid(order);
    },
    { code: 'bidding_limit' },
  ],
])('takes no bid %s', async (_what, offer, body) => {
  accountById(backend, backend.accounts.customer.id)!.favouriteWriters = [];
  const reply = await offer(await openOrder());
  expect(reply.status).toBeGreaterThanOrEqual(400);
  expect(reply.body).toMatchObject(body);
});

it('shows the profile of an invited writer to the customer before there is a bid, and reads the bid with it', async () => {
  const order = await openOrder();
  const executor = backend.accounts.writer.id;
  await customer.call('POST', `/order/bid/${order.id}/invite/`, { executor });
  const path = `/order/writer/${order.id}/profile/${executor}/`;
  const { body } = await customer.call('GET', path);
  expect(body).toMatchObject({ id: executor });
  expect(body).not.toHaveProperty('bid');
  await writer.call('GET', `/order/${order.id}/`);
  await until(() =>
    customer.frames.some(
      ({ stream, payload }) =>
        stream === 'bid' && payload.event === 'invite' && payload.object?.is_read === true,
    ),
  );
  await bid(order);
  expect((await customer.call('GET', path)).body).toMatchObject({ bid: { read: true } });
});

it('tells the customer why an invitation was declined', async () => {
  const order = await openOrder();
  const executor = backend.accounts.writer.id;
  await customer.call('POST', `/order/bid/${order.id}/invite/`, { executor });
  const path = `/order/bid/${order.id}/decline-invite/`;
  const other = { decline_reason_code: 'other', decline_reason: 'Too short', executor };
  expect((await writer.call('POST', path, other)).body).toHaveProperty('error_map.decline_reason');
  const reason = { decline_reason_code: 'no_time', decline_reason: null, executor };
  expect((await writer.call('POST', path, reason)).status).toBe(200);
  const { body } = await customer.call('GET', `/order/bid/${order.id}/invites/`);
  expect(body).toMatchObject({
    objects: [{ state: 'DECLINED', decline_reason_code: 'I have no time for this order' }],
  });
});
