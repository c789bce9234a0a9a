import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFrames } from '@/core/live/useFrames';
import type { OrderListItem } from '@/core/records/order';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useInvitations, useWriterMarks } from '@/core/writers/marks';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppText } from '@/ui/text/AppText';
import { useSeenOrders } from '../card/useSeenOrders';
import type { SearchParams } from '../params';
import { searchedList } from './searchedList';
import { SearchResult } from './SearchResult';

interface SearchResultsProps {
  params: SearchParams;
  search: string;
}

/** The results for one text. For another text, the component is mounted again. */
export function SearchResults({ params, search }: SearchResultsProps) {
  const { type } = params;
  const order = 'order' in params ? params.order?.id : undefined;
  const list = usePagedList(() => searchedList(params), {
    startWith: async () => ({ search }),
    reloadOn: type === 'orders' || type === 'writers' ? [] : ['bidShortlisted', 'getBids'],
    reloadAbout: order,
    isLive: true,
  });
  const { rows } = list;
  // A card that scrolls back into view is drawn from these rows, so they have to be current.
  useWriterMarks(({ writer, marks }) => {
    if (type === 'writers') list.pager.merge(writer, marks);
  });
  useInvitations(({ writer, invited, order: id }) => {
    if (type === 'writers' && id === order) list.pager.merge(writer, { invited });
  });
  useFrames('order', ({ object }) => {
    if (type === 'orders' && object) list.pager.merge(object.id, object);
  });
  useSeenOrders((id, seen) => {
    if (type === 'orders') list.pager.merge(id, (row) => seen(row as OrderListItem));
  });

  useEffect(() => sendEvent(`search_${type}`), [type]);

  const noun = type === 'orders' ? 'order' : 'writer';
  const found = rows && rows.length > 0 && (
    <View style={styles.found}>
      <AppText>
        {translate('SEARCH_SCREEN.FOUND')}{' '}
        <AppText weight="bold" tone="inherit">
          {rows.length}
        </AppText>{' '}
        {rows.length === 1 ? noun : `${noun}s`}:
      </AppText>
    </View>
  );
  return (
    <PagedList
      list={list}
      failed="The search has failed"
      ListHeaderComponent={found}
      ListEmptyComponent={
        // At the top, where the keyboard does not cover it.
        <View>
          <EmptyList type="search" resZero />
        </View>
      }
      renderItem={({ item }) => (
        // Cards of orders have margins of their own.
        <View style={type !== 'orders' && styles.row}>
          <SearchResult key={item.id} params={params} row={item} />
        </View>
      )}
      contentContainerStyle={styles.rows}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: 24 },
  found: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
  row: { paddingVertical: 4, paddingHorizontal: 16 },
});
