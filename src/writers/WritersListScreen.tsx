import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/errorHandler';
import { navigate } from '@/core/navigation';
import type { Writer } from '@/core/records/writer';
import { RefreshControl } from '@/platform/refreshControl';
import { ListNoItems } from '@/ui/illustrations';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { ScreenLoading } from '@/ui/navigation/ScreenLoading';
import { NotLoaded } from '@/ui/NotLoaded';
import { useThemeStyles } from '@/ui/theme';
import { WriterCard } from './card/WriterCard';
import { Writers } from './Writers';

/** All writers, the best rated first; each leads to the profile. */
export default function WritersListScreen() {
  const { baseStyles, colors } = useThemeStyles();
  const [pager] = useState(() =>
    Writers.getWriters({
      list: 'all',
      ordering: 'rating',
      external_api: !Auth.currentUserValue,
    }),
  );
  const [rows, setRows] = useState<Writer[]>();
  const [work, setWork] = useState<'refresh' | 'more'>();
  const [hasFailed, setFailed] = useState(false);

  const show = () => setRows(pager.objects);
  const load = () => pager.load().then(show, () => setFailed(true));
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  const read = (kind: typeof work, change: () => Promise<unknown>) => {
    setWork(kind);
    void change()
      .then(show, handleError)
      .finally(() => setWork(undefined));
  };

  if (!rows) {
    return hasFailed ? (
      <NotLoaded title="The writers could not be loaded" retry={load} />
    ) : (
      <ScreenLoading />
    );
  }
  return (
    <FlashList
      style={baseStyles.background}
      contentContainerStyle={styles.page}
      data={rows}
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
      ListFooterComponent={work === 'more' ? <FooterLoader /> : null}
      onEndReached={() => {
        if (pager.hasMore && !work) read('more', () => pager.loadMore());
      }}
      onEndReachedThreshold={0.5}
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={
        <RefreshControl
          refreshing={work === 'refresh'}
          onRefresh={() => read('refresh', () => pager.filter())}
          tintColor={colors.primary}
          colors={[colors.primary]}
          progressBackgroundColor={colors.ui8}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 8 },
  row: { paddingVertical: 4, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
});
