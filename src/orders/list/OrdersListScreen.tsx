import { useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { Badges } from '@/core/live/badges';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useValue } from '@/core/live/useValue';
import { logged } from '@/core/log';
import { OrderPages } from './OrderPages';
import { OrdersList } from './OrdersList';
import { ownPages } from './ownPages';
import { useFirstOpening } from './useFirstOpening';

const COUNT_DELAY_MS = 1000;

/** The orders of a customer, or those that a writer was hired for. */
export default function OrdersListScreen() {
  const { isWriter } = useUser();
  const counts = useValue(Badges.orders);
  const [page, setPage] = useState(0);
  const countAgain = () => Badges.getBadges().catch(logged('Read the badges'));
  useFirstOpening();
  useAppEvents(['orders:DRAFTS'], countAgain, COUNT_DELAY_MS);

  const defaultSort = isWriter ? 'deadline' : '-create_date';
  const pages = ownPages(counts, isWriter).map((each) => ({
    ...each,
    list: <OrdersList status={each.status} defaultSort={defaultSort} />,
  }));
  return <OrderPages pages={pages} page={page} open={setPage} />;
}
