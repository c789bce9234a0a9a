import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { OrderListStatus } from '@/core/records/order';
import { SearchIcon } from '@/ui/lists/SearchIcon';
import { holdsAllPages } from '@/ui/pager/holdsAllPages';
import { Pager } from '@/ui/pager/Pager';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';

interface OrderPage {
  status: OrderListStatus;
  text: string;
  badge?: number | string;
  list: ReactNode;
}

interface OrderPagesProps {
  pages: OrderPage[];
  page: number;
  open: (page: number) => void;
  /** The filter that the search of this page starts with. */
  filter?: string;
}

/** Lists of orders side by side; the header searches the one that is open. */
export function OrderPages({ pages, page, open, filter }: OrderPagesProps) {
  const { baseStyles } = useThemeStyles();
  const navigation = useNavigation();
  const status = pages[page]?.status;

  useLayoutEffect(() => {
    if (!status) return;
    const search = () => navigate('SearchScreen', { type: 'orders', status, filter });
    navigation.setOptions({ headerRight: () => <SearchIcon goTo={search} /> });
  }, [navigation, status, filter]);

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <SegmentedControl
        values={pages.map(({ text }) => text)}
        badges={pages.map(({ badge }) => badge)}
        selected={page}
        select={open}
      />
      <Pager page={page} onPageChange={open}>
        {pages.map(({ status: name, list }, index) => (
          <View key={name} style={styles.screen}>
            {(index === page || holdsAllPages()) && list}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
