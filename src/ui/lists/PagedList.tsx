import type { LegendListRef } from '@legendapp/list/react-native';
import { type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useThemeStyles } from '@/ui/theme';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { ListHeader } from './ListHeader';
import { ListRefresh } from './ListRefresh';
import { LongList, type LongListProps } from './LongList';
import { MoreRows } from './MoreRows';
import { RecordRow } from './RecordRow';

/** The height of an order's card. */
const USUAL_HEIGHT = 119;

export interface PagedRows<Row> {
  /** Nothing until the first reply. */
  rows?: Row[];
  /** Why the first page could not be read. */
  failure?: unknown;
  version?: number;
  keepsPlace?: boolean;
  /** `coming` if the server has more rows, `failed` if the next page could not be read. */
  more?: 'coming' | 'failed';
  pager: {
    /** Reads the first page, or reads it again. */
    load(): Promise<unknown>;
    loadMore?(): Promise<unknown>;
    /** Called with the index of the first row in sight. */
    scrolledTo?(index: number): void;
    /** The unique key of a row; its `id` unless given. */
    keyOf?(row: Row): unknown;
  };
}

interface PagedListProps<Row> extends Omit<
  LongListProps<Row>,
  'data' | 'keyExtractor' | 'ListHeaderComponent'
> {
  /** What `usePagedList` returned. */
  list: PagedRows<Row>;
  /** The unique key of a row, if it is not the pager's. */
  keyOf?: (row: Row) => string;
  /** The key of a row to scroll to. */
  inSight?: string;
  /** Said when the first page could not be read. */
  failed: string;
  ListHeaderComponent?: ReactNode;
  /** Shown when there are no rows; says what to do. */
  ListEmptyComponent: LongListProps<Row>['ListEmptyComponent'];
}

/** A list that is read page by page as it is scrolled. See `LongList` on rows with a state. */
export function PagedList<Row extends object>({
  list,
  failed,
  inSight,
  keyOf = (row) => String(list.pager.keyOf ? list.pager.keyOf(row) : Reflect.get(row, 'id')),
  ListHeaderComponent: header,
  ListEmptyComponent,
  ListFooterComponent,
  renderItem,
  contentContainerStyle,
  ...props
}: PagedListProps<Row>) {
  const { baseStyles } = useThemeStyles();
  // A new function would draw every row again.
  const drawRow = useCallback<LongListProps<Row>['renderItem']>(
    (row) => <RecordRow of={row.item} draw={() => renderItem(row)} />,
    [renderItem],
  );
  const { rows, failure, more, pager, version, keepsPlace = true } = list;
  const load = () => pager.load();
  const scroller = useRef<LegendListRef>(null);
  const headerHeight = useRef(0);
  const [isHeaderAway, setHeaderAway] = useState(false);
  useChangeEffect(() => {
    if (!keepsPlace) void scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [version]);
  useChangeEffect(() => {
    const index = rows?.findIndex((row) => keyOf(row) === inSight) ?? -1;
    if (index >= 0) void scroller.current?.scrollIndexIntoView({ index });
  }, [inSight]);
  const missing = !rows && <RecordFrame of={{ failure, load }} failed={failed} />;
  // Header and footer are shown at once; loading and errors appear between them.
  if (missing && !header && !ListFooterComponent) return missing;
  return (
    <LongList
      style={baseStyles.background}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={rows ?? []}
      estimatedItemSize={USUAL_HEIGHT}
      // Once the first row is out of sight, the first one in sight keeps its place, unless that row
      // itself has moved far up the list.
      maintainVisibleContentPosition={{
        data: true,
        shouldRestorePosition: (_row, index) => {
          const { start = 0 } = scroller.current?.getState() ?? {};
          return start > 0 && index > start / 2;
        },
      }}
      onFirstVisibleItemChanged={({ index }) => pager.scrolledTo?.(index)}
      onMetricsChange={({ headerSize }) => (headerHeight.current = headerSize)}
      onScroll={({ nativeEvent: { contentOffset } }) =>
        setHeaderAway(contentOffset.y > headerHeight.current)
      }
      keyExtractor={keyOf}
      renderItem={drawRow}
      ListHeaderComponent={<ListHeader isOutOfSight={isHeaderAway}>{header}</ListHeader>}
      ListEmptyComponent={missing || ListEmptyComponent}
      ListFooterComponent={
        more ? <MoreRows state={more} retry={() => pager.loadMore?.()} /> : ListFooterComponent
      }
      onEndReached={() => void pager.loadMore?.()}
      onEndReachedThreshold={0.5}
      refreshControl={<ListRefresh refresh={load} />}
      {...props}
      ref={scroller}
    />
  );
}

const styles = StyleSheet.create({
  content: {
    // Centers what is shown when there are no rows. Only browsers need the first two.
    display: 'flex',
    flexDirection: 'column',
    flexGrow: 1,
    // With no space at all above it, a header that appears late would open above the visible part.
    paddingTop: 1,
  },
});
