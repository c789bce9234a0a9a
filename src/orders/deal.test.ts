import type * as AuthModule from '@/core/auth';
import type * as OrdersModule from '@/core/orders';
import { moneyOf } from '../../backend/money/moneyOf';
import { testBackend } from '../../scripts/testBackend';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Orders: typeof OrdersModule.Orders;

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  ({ Orders } = require('@/core/orders'));
});

/** Signs another user in on the same phone. */
async function passTo(name: 'customer' | 'writer') {
  const { email, password } = backend.accounts[name];
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
}

const REASON = 'The paper came two days late and half of the sources are missing.';

it('leads from a bid over its contract to the review, and every cent stays in sight', async () => {
  const money = moneyOf(backend);
  const id = 40_357;

  await passTo('writer');
  const { price = 0 } = (await Orders.getOrder(id)) ?? {};
  await Orders.placeBid(id, price / 100);
  const bidId = (await Orders.getOrder(id))?.bid?.id ?? 0;
  const [change] = (await Orders.getBidEditTypes())?.objects ?? [];
  await Orders.changeBid(bidId, String(price / 100 + 5.5), String(change?.id));

  await passTo('customer');
  const bids = await Orders.getBids(id);
  expect(bids?.objects).toMatchObject([{ id: bidId, price: price + 550, read: false }]);
  expect(await Orders.getApproveData(bidId)).toMatchObject({ status: true });
  const result = await Orders.handleBidAction(bidId, 'approve');
  expect(result).toEqual({ order: id, price: price + 550, first_order: false });

  await expect(Orders.contractPay(id, 40, false)).rejects.toMatchObject({
    code: 'UNABLE_TO_RELEASE_PAYMENT',
  });
  await Orders.contractPay(id, 40, true);
  const reason = (await Orders.canceledTypes(id))?.[1]?.id;
  const ended = await Orders.contractCancel(id, 50, true, reason, REASON, []);
  expect(ended?.can_be_resubmitted).toBe(true);
  await Orders.contractUndo(id, 'cancel');
  expect(await Orders.checkFunds(id, 10)).toMatchObject({ amount_to_deposit: 0 });
  await Orders.addFunds(id, 10);
  await Orders.contractFinish(id, 100, true);
  await Orders.addBonus(id, '2.50');
  await Orders.createReview(id, 4, '');

  await passTo('writer');
  expect(await Orders.getOrder(id)).toMatchObject({
    status: 'COMPLETED',
    contract: { total: price + 1_550, paid_percent: 100, remaining: 0, bonus: 250 },
    review: { rate_value: 4 },
  });
  expect(moneyOf(backend)).toBe(money);
});
