import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { ListNoItems } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppText } from '@/ui/text/AppText';
import type { SearchParams } from '../routes';
import { searchList } from './searchList';
import { SearchResult } from './SearchResult';

interface SearchResultsProps {
  params: SearchParams;
  search: string;
}

/** What one search has found; another one gets results of its own. */
export function SearchResults({ params, search }: SearchResultsProps) {
  const { type } = params;
  const list = usePagedList(() => searchList(params, search));
  const { rows } = list;

  useEffect(() => sendEvent(`search_${type}`), [type]);

  const noun = translate(type === 'orders' ? 'ORDER.ORDERS' : 'WRITERS.WRITERS').toLowerCase();
  const found = rows && rows.length > 0 && (
    <AppText style={styles.found}>
      {translate('SEARCH_SCREEN.FOUND')}{' '}
      <AppText weight="bold" tone="inherit">
        {rows.length}
      </AppText>{' '}
      {noun}:
    </AppText>
  );
  return (
    <PagedList
      list={list}
      failed="The search has failed"
      ListHeaderComponent={found || undefined}
      ListEmptyComponent={<ListNoItems type="search" resZero />}
      renderItem={({ item }) => <SearchResult key={item.id} params={params} row={item} />}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.rows}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 8, paddingBottom: 24 },
  found: { paddingHorizontal: 8, paddingVertical: 12 },
  gap: { height: 8 },
});
