import { Auth } from '../auth';
import type { Order, OrderListItem, OrderListStatus } from '../records/order';
import type { OrderState } from '../records/orderState';

type Stated = Pick<Order, 'status'>;
/** The fields that decide the label of an order. */
type Labelled = Stated & Pick<OrderListItem, 'bid'>;

/** Labels by state. The states of orders are in capitals, those of bids in small letters. */
const STATUSES: Partial<Record<string, string>> = {
  IN_PROGRESS: 'In Progress',
  BIDDING: 'Bidding',
  CANCELED: 'Canceled',
  DRAFT: 'Draft',
  COMPLETED: 'Completed',
  CLOSED: 'Closed',
  DECLINED: 'Declined',
  open: 'Bidding',
  opened: 'Open',
  canceled: 'Canceled',
  declined: 'Declined',
  unconfirmed: 'Unconfirmed',
  active: 'Bidding',
  bid_lost: 'Bid lost',
  order_canceled: 'Canceled',
  bid_canceled: 'Bid canceled',
};

/** The order's field behind each filter of a writer's available orders. */
const PARAMS = {
  subject: 'category',
  education_level: 'level',
  assignment_type: 'product',
  service: 'service',
} as const satisfies Record<string, keyof OrderListItem>;

/**
 * How a card shows the price: `around` as an estimate, `default` as it is, `shared` with the
 * writer's share in per cent. Without a type it shows none.
 */
export type OrderPriceType = 'around' | 'default' | 'shared';

const oneOf =
  (...states: OrderState[]) =>
  ({ status }: Stated) =>
    states.includes(status);

const isPastBidding = oneOf('CANCELED', 'COMPLETED', 'IN_PROGRESS');

export const orderVocabulary = {
  STATUSES,
  PARAMS,

  /** The label of an order or, with `raw`, the state that decides the color of the label. */
  orderStatuses(order: Labelled, _filter?: unknown, list?: OrderListStatus, raw = false): string {
    const { status, bid } = order;
    if (status === 'COMPLETED' || status === 'CANCELED') return STATUSES[status] ?? '';
    if (status !== 'BIDDING') return raw ? status : (STATUSES[status] ?? '');
    if (!bid) return list === 'available' ? 'Available' : 'Bidding';
    if (bid.status === 'OPENED' && !bid.confirmed) return 'Unconfirmed';
    return raw ? bid.status : (STATUSES[String(bid.status).toLowerCase()] ?? '');
  },

  getPriceType(
    order: Stated & Pick<OrderListItem, 'executor'>,
    list?: OrderListStatus,
  ): OrderPriceType | undefined {
    const { status, executor } = order;
    if (status === 'DRAFT' || (status === 'CANCELED' && !executor)) return 'around';
    if (list === 'available' || (isPastBidding(order) && !Auth.isWriter)) return 'default';
    return status !== 'BIDDING' || list === 'bidding' ? 'shared' : undefined;
  },

  orderParameters: (filter: string) =>
    Object.hasOwn(PARAMS, filter) ? PARAMS[filter as keyof typeof PARAMS] : undefined,

  isOrderState: (states: OrderState[], order: Stated) => oneOf(...states)(order),
  isBidding: oneOf('BIDDING'),
  isDraft: oneOf('DRAFT'),
  isCanceled: oneOf('CANCELED'),
  isInProgress: oneOf('IN_PROGRESS', 'BIDDING'),
  isDefault: isPastBidding,
  isNotClosed: oneOf('IN_PROGRESS', 'BIDDING', 'DRAFT'),
  isClosed: oneOf('CLOSED', 'CANCELED', 'COMPLETED'),
};
