import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useValue } from '@/core/live/useValue';
import { isOnItsWay, visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { translate } from '@/core/texts';
import { whenIdle } from '@/platform/device/whenIdle';
import { Button } from '@/ui/button/Button';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { useTitle } from '@/ui/navigation/useTitle';
import { useThemeStyles } from '@/ui/theme';
import { OrderCard } from '../card/OrderCard';
import { filterCount, filterOf } from './availableFilter';
import { orderLists } from './orderLists';
import { OrderTools } from './OrderTools';
import { type OrderListStart, useOrders } from './useOrders';
import { WaitingOrder } from './WaitingOrder';

const PATIENCE = 5000;

/**
 * Opening an order is the likely next step, so its code is loaded early. A failure does no harm:
 * the press loads it again.
 */
const loadOrderScreen = () => {
  import('../screen/OrderScreen').catch(() => {});
};

interface OrdersListProps extends OrderListStart {
  /** The tab whose title the header shows, except while the list is being sorted or filtered. */
  tab?: 'JOBS';
}

/** One of the lists of orders, from its sort button to its last row. */
export function OrdersList({ tab, ...start }: OrdersListProps) {
  const { status } = start;
  const { baseStyles } = useThemeStyles();
  const orders = useOrders(start);
  const { rows, news, isFiltering, sort, query, pager, view } = orders;

  const waiting = useValue(visitorsOrders).filter(isOnItsWay);
  const hasRows = rows !== undefined;
  const isFiltered = filterCount(filterOf(query)) > 0;

  useEffect(() => {
    if (hasRows) return whenIdle(loadOrderScreen, PATIENCE);
  }, [hasRows]);

  const title = translate(tab === 'JOBS' ? 'TABS.JOBS' : 'TABS.ORDERS');
  useTitle(isFiltering ? translate('LOADING') : title);
  return (
    <View style={[styles.list, baseStyles.background]}>
      {status === 'opened' && waiting.map((order) => <WaitingOrder key={order.id} order={order} />)}
      {hasRows && <OrderTools {...start} sort={sort} query={query} pager={pager} view={view} />}
      {news.keys.length > 0 && (
        <Button
          size={48}
          color="neutral7"
          txt={translate('ORDERS.SHOW_NEW')}
          badge={news.keys.length}
          pressed={() => pager.load()}
          extraStyles={styles.news}
        />
      )}
      <PagedList
        list={orders}
        failed="The orders could not be loaded"
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <OrderCard order={item} status={status} />}
        ListEmptyComponent={
          waiting.length > 0 ? null : (
            <EmptyList
              type="orders"
              {...orderLists[status].empty}
              {...(isFiltered && { text2: 'ORDERS.TRY_OTHER' })}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  news: { width: 'auto', marginHorizontal: 16, marginBottom: 4 },
  rows: { paddingBottom: 12 },
});
