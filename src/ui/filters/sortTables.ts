import { type TextKey, translateAny } from '@/core/texts';

export type SortValue = string | boolean;

export interface SheetRow {
  text: string;
  value: SortValue;
}

/** What the sort and filter sheets hand back; lists read its values by their place. */
export type SheetResult = Record<string, SortValue>;

interface Table {
  /** The name under which the server knows the value. */
  parameter: string;
  rows: Partial<Record<TextKey, SortValue>>;
}

const writersDateSort: Table = {
  parameter: 'ordering',
  rows: {
    'ORDERS.DEADLINE_EARLY': 'deadline',
    'ORDERS.DEADLINE_LATE': '-deadline',
  },
};

const dateSort: Table = {
  parameter: 'ordering',
  rows: {
    'ORDERS.DATE_ASC': 'create_date',
    'ORDERS.DATE_DESC': '-create_date',
    'ORDERS.DEADLINE_ASC': 'deadline',
    'ORDERS.DEADLINE_DESC': '-deadline',
  },
};

const sortTables: Record<string, Table> = {
  available: {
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
  writersSort: {
    parameter: 'ordering',
    rows: {
      'WRITERS.WRITERS_RATING': 'rating',
      'WRITERS.ONLINE_FIRST': '-is_online',
    },
  },
  transactions: {
    parameter: 'ordering',
    rows: {
      'BALANCE.ALL': 'all',
      'BALANCE.LOW_HIGH': 'amount',
      'BALANCE.HIGH_LOW': '-amount',
    },
  },
  reviews: {
    parameter: 'comments_on_top',
    rows: {
      'WRITER.NEWEST_ON_TOP': false,
      'WRITER.WITH_COMMENTS': true,
    },
  },
  chats: {
    parameter: 'sort',
    rows: {
      'CHAT_GENERAL.ALL': 'all',
      'CHAT_GENERAL.NEWEST': 'newest',
      'CHAT_GENERAL.OLDEST': 'oldest',
    },
  },
  invite_writers: {
    parameter: 'ordering',
    rows: {
      'WRITERS.AVAILABILITY': 'availability',
      'WRITERS.MOST_RELEVANT': 'mostrelevant',
      'WRITERS.RATING': 'rating',
    },
  },
  bidding_invite_list: {
    parameter: 'ordering',
    rows: {
      'WRITERS.WRITERS_RATING': 'rating',
      'WRITERS.LATEST_INVITES': 'latest_invites',
    },
  },
  bidding_list: {
    parameter: 'ordering',
    rows: {
      'WRITERS.WRITERS_RATING': 'rating',
      'WRITERS.MOST_RELEVANT': 'mostrelevant',
      'WRITERS.RECENT': 'new',
      'WRITERS.LOWEST': 'price',
      'WRITERS.HIGHEST': '-price',
    },
  },
};

const filterTables: Record<string, Table> = {
  available: {
    parameter: 'status',
    rows: {
      'ORDERS.ALL': 'all',
      'ORDERS.INVITED': 'invited',
      'ORDERS.HIDDEN': 'hidden',
    },
  },
  bidding: {
    parameter: 'filter',
    rows: {
      'ORDERS.ALL': 'all',
      'ORDERS.OPEN': 'open',
      'ORDERS.UNCONFIRMED': 'unconfirmed',
      'ORDERS.DECLINED': 'declined',
      'ORDERS.CANCELED': 'canceled',
    },
  },
  invite_writers: {
    parameter: 'filter',
    rows: {
      'WRITERS.ONLINE': 'online',
      'WRITERS.AVAILABLE': 'all',
    },
  },
};

const datedLists = ['opened', 'in_progress', 'completed', 'canceled', 'draft', 'closed'];
const writersLists = ['all', 'my', 'blocked'];

const translated = (table: Table | undefined) => ({
  parameter: table?.parameter ?? '',
  rows: Object.entries(table?.rows ?? {}).map(([key, value]): SheetRow => ({
    text: translateAny(key),
    value,
  })),
});

/** The ways in which a list can be sorted; none for a list that has no table. */
export function sortTable(list: string, isWriter: boolean) {
  if (datedLists.includes(list)) return translated(isWriter ? writersDateSort : dateSort);
  return translated(sortTables[writersLists.includes(list) ? 'writersSort' : list]);
}

/** The values of a list's single-value filter. */
export const filterTable = (list: string) => translated(filterTables[list]);
