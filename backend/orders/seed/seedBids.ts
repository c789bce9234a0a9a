import type { BidRow, InviteRow } from '../../records/bid';
import type { OrderRow } from '../../records/order';
import { CUSTOMER_ID, WRITER_ID } from '../../records/people';
import { PRIVATE, WITH_BIDS } from '../../records/seededOrders';
import { daysAgo } from '../../server/daysAgo';
import { totalOf } from '../rules/price';

const WRITERS = [2012, 2011, 2014, 2013, 2016, 2004, 2015];
const FIRST_BID = 60_101;
const FIRST_INVITE = 61_001;

type Offer = [orderId: number, writerId: number, factor: number, changes?: Partial<BidRow>];

/** Bids that the seeded customer and writer see. The factor is multiplied by the order's price. */
const OFFERS: Offer[] = [
  [WITH_BIDS, WRITER_ID, 1.15, { read: false }],
  [WITH_BIDS, 2004, 1, { read: false, confirmed: false }],
  [WITH_BIDS, 2014, 1.3, { shortlisted: true }],
  [WITH_BIDS, 2015, 1.05, { status: 'CANCELED', cancel_status: 'BID_CANCELED' }],
  [40_336, 2012, 1.2, { shortlisted: true }],
  [40_336, WRITER_ID, 1.1],
  [40_336, 2011, 1.4],
  [40_336, 2013, 1],
  [40_336, 2014, 1.25],
  [40_336, 2016, 1.05, { status: 'DECLINED', cancel_status: 'BID_DECLINED' }],
  [PRIVATE, 2012, 1.1],
  [41_110, WRITER_ID, 1.2],
  [41_107, WRITER_ID, 1.3, { confirmed: false, writer_read: false }],
  [41_104, WRITER_ID, 1.1, { status: 'DECLINED', cancel_status: 'BID_DECLINED' }],
  [41_101, WRITER_ID, 1.5, { status: 'CANCELED', cancel_status: 'BID_CANCELED' }],
];

function bidOn(row: OrderRow, writerId: number, factor: number, index: number): BidRow {
  const price = row.placed ? totalOf(row.placed) : 0;
  const age = (Date.now() - Date.parse(row.created)) / 86_400_000;
  return {
    id: FIRST_BID + index,
    order_id: row.id,
    writerId,
    price: Math.round((price * factor) / 50) * 50,
    percent: 70,
    status: 'OPENED',
    cancel_status: null,
    decline_reason_code: null,
    confirmed: true,
    notify_sent: false,
    shortlisted: false,
    read: true,
    writer_read: true,
    create_date: daysAgo(age * (0.9 - (index % 7) / 10)),
  };
}

/** Bids on the open orders of other customers, in varying numbers. */
const otherOffers = (orders: OrderRow[]): Offer[] =>
  orders
    .filter(({ status, customerId }) => status === 'BIDDING' && customerId !== CUSTOMER_ID)
    .flatMap(({ id }, index) =>
      WRITERS.slice(0, (index * 5) % (WRITERS.length + 1)).map((writerId, place): Offer => [
        id,
        writerId,
        1 + place / 10,
      ]),
    );

/** The bid of everybody who was hired, and all that still wait for an answer. */
export function seedBids(orders: OrderRow[]): BidRow[] {
  const byId = new Map(orders.map((row) => [row.id, row]));
  const offers = [...OFFERS, ...otherOffers(orders)].flatMap(
    ([orderId, writerId, factor, changes], index) => {
      const row = byId.get(orderId);
      return row ? { ...bidOn(row, writerId, factor, index), ...changes } : [];
    },
  );
  const hired = orders.flatMap((row, index) => {
    const [first] = row.contract?.moves ?? [];
    const bid = row.contract && bidOn(row, row.contract.writerId, 1, offers.length + index);
    return bid && first ? { ...bid, price: first.amount } : [];
  });
  return [...offers, ...hired];
}

type Invited = [orderId: number, writerId: number, changes?: Partial<InviteRow>];

const INVITED: Invited[] = [
  [PRIVATE, 2012, { state: 'APPROVED' }],
  [PRIVATE, WRITER_ID, { is_read: false }],
  [PRIVATE, 2014, { state: 'DECLINED', reason: { code: 'no_time', text: '' } }],
  [41_176, WRITER_ID],
];

export const seedInvites = (): InviteRow[] =>
  INVITED.map(([order_id, writerId, changes], index) => ({
    id: FIRST_INVITE + index,
    order_id,
    writerId,
    state: 'OPENED',
    is_read: true,
    create_date: daysAgo(0.3),
    ...changes,
  }));
