import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import { session } from '../auth/session';
import { isRefusal } from '../http/apiError';
import type { OrderDraft } from '../records/orderDraft';
import type { User, UserRole } from '../records/user';
import type * as OrdersModule from '.';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Orders: typeof OrdersModule.Orders;

beforeAll(() => {
  ({ Auth } = require('../auth'));
  ({ Orders } = require('.'));
});

/** Without tokens, every request is refused. Only a wrong address fails the test. */
function failOnWrongAddress(failure: unknown) {
  if (isRefusal(failure) && /^Route .* not found$/.test(failure.message)) throw failure;
}

/** The first request that reaches the server, with its body. */
async function sent(ask: () => unknown, role: UserRole = 'customer') {
  // The last refusal has ended that session, and nothing more is sent for it.
  Auth.setCurrentUserValue(null);
  Auth.setCurrentUserValue({ id: 5, role } as User);
  // The last refusal has asked for a new sign-in, before which nothing is sent.
  session.isInterrupted = false;
  backend.requests.length = 0;
  await Promise.resolve(ask()).catch(failOnWrongAddress);
  return backend.requests.map(({ method, path, query, body }) => {
    const text = new URLSearchParams(query).toString();
    return [`${method} ${path}${text && `?${text}`}`, body];
  })[0];
}

const draft: OrderDraft = { product: 1, topic: 'Sleep', description: 'My own words' };
const end = [9, 40, true, 3, 'Late', [7]] as const;

it.each<[string, () => unknown, unknown?, UserRole?]>([
  [
    'PATCH /order/draft/update/9/',
    () => Orders.updateDraft({ topic: 'Sleep' }, 9),
    { topic: 'Sleep' },
  ],
  ['PUT /order/bidding/create/9/', () => Orders.placeOrder(9)],
  ['GET /pricing/calculate/?product=1&p_id=1', () => Orders.getPricingCalculate(draft)],
  [
    'GET /directory/external/fields-details/?product_id=4',
    () => Orders.checkAssignmentType(4, true),
  ],
  ['GET /order/9/invoices/actual', () => Orders.getInvoice(9)],

  [
    'GET /order/customer/9/bids/?limit=20&skip=0&shortlisted=true&ordering=price',
    () => Orders.getBids(9, 20, 0, true, 'price'),
  ],
  [
    'GET /order/bid/9/invites/?limit=20&skip=0&ordering=price',
    () => Orders.getInvintations(9, 20, 0, 'price'),
  ],
  [
    'PATCH /order/bid/9/edit/?version=2',
    () => Orders.changeBid(9, '19.99', '4'),
    { price: 1999, reason: '4' },
  ],
  [
    'POST /order/bid/9/decline-invite/',
    () => Orders.declineBid(9, 2, 'Busy'),
    { decline_reason_code: 2, decline_reason: 'Busy', executor: 5 },
    'writer',
  ],
  ['PUT /order/bid/9/approve/', () => Orders.handleBidAction(9, 'approve', { price: 1 })],
  ['POST /order/bid/9/decline/', () => Orders.handleBidAction(9, 'decline')],

  [
    'POST /order/9/contract/complete/',
    () => Orders.contractFinish(9, 100, false),
    { percent: 100, extra_data: {}, confirmed: false },
  ],
  [
    'POST /order/9/contract/cancel/',
    () => Orders.contractCancel(...end),
    {
      percent: 40,
      cancellation_type: 3,
      extra_data: { description: 'Late' },
      files_ids: [7],
      confirmed: true,
    },
  ],
  [
    'POST /order/9/contract/cancel/',
    () => Orders.contractCancel(...end),
    { cancellation_type: 3, extra_data: { description: 'Late' } },
    'writer',
  ],

  [
    'GET /billing/payment-accounts/file/getlink/9/',
    () => Orders.downloadFile(9, 'pk'),
    undefined,
    'applicant',
  ],
  [
    'GET /application/file/getlink/9',
    () => Orders.downloadFile(9, 'temporary'),
    undefined,
    'applicant',
  ],
  ['GET /files/tmp/getlink/9/', () => Orders.downloadFile(9, 'temporary')],
  ['GET /order/file/executor/getlink/9/', () => Orders.downloadFile(9, 'executor')],

  [
    'GET /order/customer/list/?skip=0&limit=20&status=opened&ordering=-create_date',
    () => Orders.getOrders('opened', null, '-create_date').load(),
  ],
  [
    'GET /order/writer/list/?skip=0&limit=20&status=bidding&filter=all&sort=deadline',
    () => Orders.getOrders('bidding', 'all', 'deadline', 'writer').load(),
  ],
  [
    'GET /order/applicant/list/?skip=0&limit=20&status=opened',
    () => Orders.getOrders('opened', null, 'deadline', 'applicant').load(),
  ],
  ['GET /comments/description/9/list/?skip=0&limit=300', () => Orders.getOrderComments(9).load()],
])('%s', async (request, ...[ask, body, role]) => {
  expect(await sent(ask, role)).toEqual([request, body]);
});

it.each([undefined, null, NaN, ''])('asks nothing for an order whose id is %p', async (id) => {
  const unknown = id as unknown as number;
  for (const ask of [Orders.getOrder, Orders.placeOrder, Orders.archiveOrder]) {
    expect(await sent(() => ask(unknown))).toBeUndefined();
    await expect(ask(unknown)).rejects.toThrow('missing');
  }
});
