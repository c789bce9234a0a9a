import { useState } from 'react';
import { Badges } from '@/core/live/badges';
import { translate } from '@/core/texts';
import { badgeRender } from '@/ui/navigation/badgeRender';
import { useStream } from '@/core/live/useStream';
import { JobsFilterContext } from './JobsFilterContext';
import { OrderPages } from './OrderPages';
import { OrdersList } from './OrdersList';

/** The search of each page starts with this filter until another one is applied. */
const FIRST_FILTERS = ['all', 'open'];

/** The orders that a writer can bid on, and those that he has bid on. */
export default function JobsListScreen() {
  const { new_invited, new_bidding } = useStream(Badges.orders);
  const [page, setPage] = useState(0);
  const [filter, setFilter] = useState('all');
  const open = (next: number) => {
    setPage(next);
    setFilter(FIRST_FILTERS[next] ?? 'all');
  };
  return (
    <JobsFilterContext value={setFilter}>
      <OrderPages
        page={page}
        open={open}
        filter={filter}
        pages={[
          {
            status: 'available',
            text: translate('ORDERS.AVAILABLE'),
            badge: badgeRender(new_invited),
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
            status: 'bidding',
            text: translate('ORDERS.BIDDING'),
            badge: badgeRender(new_bidding),
            list: <OrdersList tab="JOBS" status="bidding" defaultFilter="all" />,
          },
        ]}
      />
    </JobsFilterContext>
  );
}
