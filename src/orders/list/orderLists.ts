import { isIOS } from '@/core/isIOS';
import type { AppEvents } from '@/core/live/appEvents';
import type { OrderListStatus } from '@/core/records/order';
import type { OrderState } from '@/core/records/orderState';
import type { TextKey } from '@/core/texts';
import type { ListValues } from '@/ui/filters/listValues';

interface OrderListFacts {
  /** The list may start with a filter that a writer has saved for it. */
  keepsFilter?: true;
  /** After this event the list is read again. */
  reloadOn?: keyof AppEvents;
  /**
   * An order in one of these states belongs in the list. New available orders are counted instead.
   */
  takes?: OrderState[];
  sorts?: ListValues;
  filters?: ListValues;
  /** The height of its sort sheet, in points. */
  sortHeight: number;
  /** Shown when the list has no rows; `status` completes the title and chooses the picture. */
  empty: { status: string; text1: TextKey; text2?: TextKey };
}

const OVER: OrderState[] = ['COMPLETED', 'CLOSED', 'LOCKED'];

const height = (android: number, ios: number) => (isIOS ? ios : android);

const CUSTOMERS_SORTS: ListValues = {
  parameter: 'ordering',
  rows: {
    'ORDERS.DATE_ASC': 'create_date',
    'ORDERS.DATE_DESC': '-create_date',
    'ORDERS.DEADLINE_ASC': 'deadline',
    'ORDERS.DEADLINE_DESC': '-deadline',
  },
};

const WRITERS_SORTS: ListValues = {
  parameter: 'ordering',
  rows: { 'ORDERS.DEADLINE_EARLY': 'deadline', 'ORDERS.DEADLINE_LATE': '-deadline' },
};

/** What the lists of orders differ in. */
export const orderLists: Record<OrderListStatus, OrderListFacts> = {
  available: {
    keepsFilter: true,
    reloadOn: 'orders:AVAILABLE',
    sorts: {
      parameter: 'sort',
      rows: {
        'ORDERS.NEW_FIRST': 'new_first',
        'ORDERS.LESS_BIDS': 'lessbids',
        'ORDERS.URGENCY': 'urgency',
        'ORDERS.MOST_RELEVANT': 'mostrelevant',
        'ORDERS.PRICE_LOW': 'price_low_first',
        'ORDERS.PRICE_HIGH': 'price_high_first',
      },
    },
    sortHeight: height(370, 390),
    empty: { status: 'available', text1: 'ORDERS.NO_AVAILABLE' },
  },
  bidding: {
    keepsFilter: true,
    reloadOn: 'orders:BIDDING',
    filters: {
      parameter: 'filter',
      rows: {
        'ORDERS.ALL': 'all',
        'ORDERS.OPEN': 'open',
        'ORDERS.UNCONFIRMED': 'unconfirmed',
        'ORDERS.DECLINED': 'declined',
        'ORDERS.CANCELED': 'canceled',
      },
    },
    sortHeight: height(390, 420),
    empty: { status: 'bidding', text1: 'ORDERS.NO_BIDS' },
  },
  opened: {
    reloadOn: 'orders:OPENED',
    takes: ['BIDDING', 'IN_PROGRESS'],
    sorts: CUSTOMERS_SORTS,
    sortHeight: height(290, 310),
    empty: { status: 'active', text1: 'ORDERS.NO_ORDERS_PARAMS', text2: 'ORDERS.CLOSED_MSG' },
  },
  draft: {
    reloadOn: 'orders:DRAFTS',
    sorts: CUSTOMERS_SORTS,
    sortHeight: height(290, 310),
    empty: { status: 'draft', text1: 'ORDERS.NO_DRAFTS', text2: 'ORDERS.DRAFT_MSG' },
  },
  closed: {
    reloadOn: 'orders:COMPLETED',
    takes: [...OVER, 'CANCELED'],
    sorts: CUSTOMERS_SORTS,
    sortHeight: height(290, 310),
    empty: { status: 'closed', text1: 'ORDERS.NO_ORDERS_PARAMS', text2: 'ORDERS.CLOSED_MSG' },
  },
  in_progress: {
    takes: ['IN_PROGRESS'],
    sorts: WRITERS_SORTS,
    sortHeight: height(175, 195),
    empty: { status: 'in progress', text1: 'ORDERS.NO_ORDERS_PARAMS' },
  },
  completed: {
    takes: OVER,
    sorts: WRITERS_SORTS,
    sortHeight: height(175, 195),
    empty: { status: 'completed', text1: 'ORDERS.NO_ORDERS_PARAMS' },
  },
  canceled: {
    takes: ['CANCELED'],
    sorts: WRITERS_SORTS,
    sortHeight: 195,
    empty: { status: 'canceled', text1: 'ORDERS.NO_ORDERS_PARAMS' },
  },
};
