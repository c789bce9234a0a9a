import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { navigate } from '@/core/navigation';
import type { OrderListStatus } from '@/core/records/order';
import { SearchIcon } from '@/ui/navigation/SearchIcon';
import { type ListPage, ListPages } from '@/ui/pager/ListPages';

interface OrderPagesProps {
  pages: (ListPage & { status: OrderListStatus })[];
  page: number;
  open: (page: number) => void;
  /** The filter that the search of this page starts with. */
  filter?: string;
}

/** Lists of orders side by side; the header searches the one that is open. */
export function OrderPages({ pages, page, open, filter }: OrderPagesProps) {
  const navigation = useNavigation();
  const status = pages[page]?.status;

  useLayoutEffect(() => {
    if (!status) return;
    const search = () => navigate('SearchScreen', { type: 'orders', status, filter });
    navigation.setOptions({ headerRight: () => <SearchIcon goTo={search} /> });
  }, [navigation, status, filter]);

  return <ListPages pages={pages} page={page} open={open} />;
}
