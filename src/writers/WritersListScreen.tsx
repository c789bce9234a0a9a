import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { appEvents } from '@/core/live/appEvents';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import { ListNoItems } from '@/ui/illustrations';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { useInfiniteList } from '@/ui/lists/useInfiniteList';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { useThemeStyles } from '@/ui/theme';
import { WriterCard } from './card/WriterCard';
import { Writers } from './Writers';

/** All writers, the best rated first; each leads to the profile. */
export default function WritersListScreen() {
  const { baseStyles } = useThemeStyles();
  const { data, hasFailed, load, ...paged } = useInfiniteList(() =>
    Writers.getWriters({
      list: 'all',
      ordering: 'rating',
      external_api: !Auth.currentUserValue,
    }),
  );
  const open = useEffectEvent(() => void load());
  useEffect(() => {
    open();
    return appEvents.on('writers:BLOCKED', () => open());
  }, []);

  if (hasFailed) return <NotLoaded title="The writers could not be loaded" retry={load} />;
  if (!data) return <ScreenLoading />;
  return (
    <FlashList
      style={baseStyles.background}
      contentContainerStyle={styles.page}
      data={data.objects}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: writer }) => (
        <Pressable
          // The card may hold a button of its own.
          accessibilityRole="link"
          accessibilityLabel={writer.nickname}
          onPress={() => navigate('WriterScreen', { id: writer.id })}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <WriterCard key={writer.id} writer={writer} />
        </Pressable>
      )}
      ListEmptyComponent={<ListNoItems type="writers" status="all" text1="WRITERS.NO_WRITERS" />}
      ListFooterComponent={paged.isLoadingMore ? <FooterLoader /> : null}
      onEndReached={() => void paged.loadMore()}
      onEndReachedThreshold={0.5}
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<ListRefresh refresh={load} />}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 8 },
  row: { paddingVertical: 4, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
});
