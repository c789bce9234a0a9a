import { StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import { ListNoItems } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { WriterCard } from './card/WriterCard';
import { Writers } from './Writers';

/** All writers, the best rated first; each leads to the profile. */
export default function WritersListScreen() {
  const writers = usePagedList(
    () =>
      Writers.getWriters({
        list: 'all',
        ordering: 'rating',
        external_api: !Auth.currentUserValue,
      }),
    { reloadOn: ['writers:BLOCKED'] },
  );
  return (
    <PagedList
      list={writers}
      failed="The writers could not be loaded"
      contentContainerStyle={styles.page}
      renderItem={({ item: writer }) => (
        <View style={styles.row}>
          <WriterCard
            key={writer.id}
            writer={writer}
            fromList
            pressed={() => navigate('WriterScreen', { id: writer.id })}
          />
        </View>
      )}
      ListEmptyComponent={<ListNoItems type="writers" status="all" text1="WRITERS.NO_WRITERS" />}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 8 },
  row: { paddingVertical: 4, paddingHorizontal: 16 },
});
