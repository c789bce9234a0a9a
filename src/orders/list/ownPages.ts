import type { BadgeCounts } from '@/core/records/badges';
import type { OrderListStatus } from '@/core/records/order';
import { translate } from '@/core/texts';

interface ListPage {
  status: OrderListStatus;
  text: string;
  badge?: number;
}

/** Undefined when one of the counters is missing: a partial sum would be wrong. */
const sum = (...counts: (number | undefined)[]) =>
  counts.reduce<number>((total, count) => total + (count ?? NaN), 0) || undefined;

/** The pages of a user's own orders, with what is new on each. */
export function ownPages(counts: BadgeCounts['orders'], isWriter: boolean): ListPage[] {
  if (isWriter) {
    const { in_progress_new, completed, canceled } = counts;
    return [
      { status: 'in_progress', text: translate('ORDERS.IN_PROGRESS'), badge: sum(in_progress_new) },
      { status: 'completed', text: translate('ORDERS.COMPLETED'), badge: sum(completed) },
      { status: 'canceled', text: translate('ORDERS.CANCELED_TAB'), badge: sum(canceled) },
    ];
  }
  const { in_progress_unread, bidding_unread, completed_unread, canceled_unread, draft } = counts;
  return [
    {
      status: 'opened',
      text: translate('ORDERS.ACTIVE'),
      badge: sum(in_progress_unread, bidding_unread),
    },
    {
      status: 'draft',
      text: draft
        ? translate('ORDERS.DRAFTS_PARAMS', { count: draft })
        : translate('ORDERS.DRAFTS'),
    },
    {
      status: 'closed',
      text: translate('ORDERS.CLOSED'),
      badge: sum(completed_unread, canceled_unread),
    },
  ];
}
