import { isIOS } from '@/core/isIOS';
import type { AppEvents } from '@/core/live/appEvents';
import type { OrderListStatus } from '@/core/records/order';
import type { OrderState } from '@/core/records/orderState';
import type { TextKey } from '@/core/texts';

interface OrderListFacts {
  /** The list may start with a filter that a writer has saved for it. */
  keepsFilter?: true;
  /** After this event the list is read again. */
  reloadOn?: keyof AppEvents;
  /**
   * An order in one of these states belongs in the list. New available orders are counted instead.
   */
  takes?: OrderState[];
  /** The height of its sort sheet, in points. */
  sortHeight: number;
  /** Said when it has no rows; `status` fills the title and picks the picture. */
  empty: { status: string; text1: TextKey; text2?: TextKey };
}

const OVER: OrderState[] = ['COMPLETED', 'CLOSED', 'LOCKED'];

const height = (android: number, ios: number) => (isIOS ? ios : android);

/** What the lists of orders differ in. */
export const orderLists: Record<OrderListStatus, OrderListFacts> = {
  available: {
    keepsFilter: true,
    reloadOn: 'orders:AVAILABLE',
    sortHeight: height(370, 390),
    empty: { status: 'available', text1: 'ORDERS.NO_AVAILABLE' },
  },
  bidding: {
    keepsFilter: true,
    reloadOn: 'orders:BIDDING',
    sortHeight: height(390, 420),
    empty: { status: 'bidding', text1: 'ORDERS.NO_BIDS' },
  },
  opened: {
    reloadOn: 'orders:OPENED',
    takes: ['BIDDING', 'IN_PROGRESS'],
    sortHeight: height(290, 310),
    empty: { status: 'active', text1: 'ORDERS.NO_ORDERS_PARAMS', text2: 'ORDERS.CLOSED_MSG' },
  },
  draft: {
    reloadOn: 'orders:DRAFTS',
    sortHeight: height(290, 310),
    empty: { status: 'draft', text1: 'ORDERS.NO_DRAFTS', text2: 'ORDERS.DRAFT_MSG' },
  },
  closed: {
    reloadOn: 'orders:COMPLETED',
    takes: [...OVER, 'CANCELED'],
    sortHeight: height(290, 310),
    empty: { status: 'closed', text1: 'ORDERS.NO_ORDERS_PARAMS', text2: 'ORDERS.CLOSED_MSG' },
  },
  in_progress: {
    takes: ['IN_PROGRESS'],
    sortHeight: height(175, 195),
    empty: { status: 'in progress', text1: 'ORDERS.NO_ORDERS_PARAMS' },
  },
  completed: {
    takes: OVER,
    sortHeight: height(175, 195),
    empty: { status: 'completed', text1: 'ORDERS.NO_ORDERS_PARAMS' },
  },
  canceled: {
    takes: ['CANCELED'],
    sortHeight: 195,
    empty: { status: 'canceled', text1: 'ORDERS.NO_ORDERS_PARAMS' },
  },
};
