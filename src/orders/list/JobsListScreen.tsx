import { useState } from 'react';
import { Badges } from '@/core/live/badges';
import { useValue } from '@/core/live/useValue';
import type { OrderListStatus } from '@/core/records/order';
import { translate } from '@/core/texts';
import { badgeText } from '@/ui/navigation/badgeText';
import { JobsFilterContext } from './JobsFilterContext';
import { OrderPages } from './OrderPages';
import { OrdersList } from './OrdersList';

const PAGES = ['available', 'bidding'] as const;

/** The orders that a writer can bid on, and those that they have bid on. */
export default function JobsListScreen() {
  const { new_invited, new_bidding } = useValue(Badges.orders);
  const [page, setPage] = useState(0);
  // The filter of each list. The search of a list finds only what its filter lets through.
  const [filters, setFilters] = useState<Partial<Record<OrderListStatus, string>>>({});
  const [tellFilter] = useState(
    () => (status: OrderListStatus, filter?: string) =>
      setFilters((known) => ({ ...known, [status]: filter })),
  );
  const filter = filters[PAGES[page] ?? 'available'] ?? 'all';
  return (
    <JobsFilterContext value={tellFilter}>
      <OrderPages
        page={page}
        open={setPage}
        filter={filter}
        pages={[
          {
            status: PAGES[0],
            text: translate('ORDERS.AVAILABLE'),
            badge: badgeText(new_invited),
            list: (
              <OrdersList
                tab="JOBS"
                status="available"
                defaultFilter="all"
                defaultSort="new_first"
              />
            ),
          },
          {
            status: PAGES[1],
            text: translate('ORDERS.BIDDING'),
            badge: badgeText(new_bidding),
            list: <OrdersList tab="JOBS" status="bidding" defaultFilter="all" />,
          },
        ]}
      />
    </JobsFilterContext>
  );
}
