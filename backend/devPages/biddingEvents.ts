import { cancel, complete, type Hired, release, reopen } from '../bidding/contract';
import { declineBid } from '../bidding/customerAnswers';
import { hire } from '../bidding/hire';
import { changeBid, declineInvite } from '../bidding/writerAnswers';
import { balanceOf } from '../money/balance';
import { book } from '../money/changes';
import { contractFigures } from '../money/contractFigures';
import { bidOf } from '../orders/access';
import { CUSTOMER_REASONS, WRITER_REASONS } from '../orders/cancellation';
import type { Account } from '../records/account';
import type { BidRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { accountById, type World } from '../server/world';
import { event, isOpen } from './orderEvents';

const QUARTER = 25;

const contracts = (orders: OrderRow[], ...statuses: string[]): Hired[] =>
  orders.filter((row): row is Hired => row.contract !== null && statuses.includes(row.status));

const canceledBy = ({ user }: Account, [first]: { id: number }[]) => ({
  by: user.id,
  reason: first?.id ?? 0,
  description: 'I have waited for an answer for more than a week and heard nothing.',
});

/** The newest bid on the user's open orders that the test is true for. */
function bidOn(world: World, orders: OrderRow[], isMeant: (bid: BidRow) => boolean) {
  for (const order of orders.filter(isOpen)) {
    const bid = world.state.bids.find((one) => one.order_id === order.id && isMeant(one));
    if (bid) return [order, bid] as const;
  }
  return [];
}

const isOffered = ({ status, confirmed }: BidRow) => status === 'OPENED' && confirmed;

/** What writers do with the bids, invitations and contracts of a customer. */
const byWriters = {
  priceChange: event('A writer asks for $10 more', 'customer', (world, _customer, orders) => {
    const [order, bid] = bidOn(world, orders, isOffered);
    if (order) changeBid(world, order, bid, { price: bid.price + 1_000, read: false });
  }),
  confirmation: event('A writer confirms a bid', 'customer', (world, _customer, orders) => {
    const [order, bid] = bidOn(world, orders, ({ confirmed }) => !confirmed);
    if (order) changeBid(world, order, bid, { confirmed: true, notify_sent: false, read: false });
  }),
  bidCancellation: event('A writer cancels a bid', 'customer', (world, _customer, orders) => {
    const [order, bid] = bidOn(world, orders, isOffered);
    if (order) changeBid(world, order, bid, { status: 'CANCELED', cancel_status: 'BID_CANCELED' });
  }),
  refusedInvitation: event('A writer declines to bid', 'customer', (world, _customer, orders) => {
    const invite = world.state.invites.find(
      ({ order_id, state }) => state === 'OPENED' && orders.some(({ id }) => id === order_id),
    );
    const order = orders.find(({ id }) => id === invite?.order_id);
    if (order && invite) declineInvite(world, order, invite, { code: 'no_time', text: '' });
  }),
  writerQuits: event('The writer cancels the contract', 'customer', (world, _customer, orders) => {
    const [order] = contracts(orders, 'IN_PROGRESS');
    const writer = order && accountById(world, order.contract.writerId);
    if (writer) cancel(world, order, writer, canceledBy(writer, WRITER_REASONS));
  }),
};

type Act = (world: World, customer: Account, order: Hired) => void;

const contractEvent = (title: string, status: string, act: Act) =>
  event(title, 'writer', (world, writer, orders) => {
    const order = contracts(orders, status).find(
      ({ contract }) => contract.writerId === writer.user.id,
    );
    const customer = order && accountById(world, order.customerId);
    if (customer) act(world, customer, order);
  });

/** What customers do with the bids and contracts of a writer. */
const byCustomers = {
  hiring: event('A customer hires the writer', 'writer', (world, { user }, orders) => {
    const isMeant = (one: BidRow) => one.writerId === user.id && isOffered(one);
    const [order, bid] = bidOn(world, orders, isMeant);
    const customer = order && accountById(world, order.customerId);
    if (!customer) return;
    const missing = bid.price - balanceOf(customer);
    if (missing > 0) {
      const description = 'Deposit to your balance';
      book(world, customer, { amount: missing, description, transaction_type: 'deposit' });
    }
    hire(world, customer, order, bid);
  }),
  refusedBid: event('A customer declines the bid', 'writer', (world, { user }, orders) => {
    const own = orders.filter(isOpen).flatMap(({ id }) => bidOf(world, user.id, id) ?? []);
    const bid = own.find(isOffered);
    const order = orders.find(({ id }) => id === bid?.order_id);
    if (order && bid) declineBid(world, order, bid);
  }),
  release: contractEvent('The customer releases 25 %', 'IN_PROGRESS', (world, customer, order) => {
    const percent = contractFigures(order.contract).paid_percent + QUARTER;
    if (percent < 100) release(world, order, customer, percent);
    else complete(world, order, customer, 100);
  }),
  completion: contractEvent('The customer pays it all', 'IN_PROGRESS', (world, by, order) =>
    complete(world, order, by, 100),
  ),
  customerQuits: contractEvent('The customer cancels it', 'IN_PROGRESS', (world, by, order) =>
    cancel(world, order, by, canceledBy(by, CUSTOMER_REASONS)),
  ),
  reopening: contractEvent('The customer reopens it', 'COMPLETED', (world, by, order) =>
    reopen(world, order, by),
  ),
};

export const biddingEvents = { ...byWriters, ...byCustomers };
