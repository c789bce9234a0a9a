import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useThemeStyles } from '@/ui/theme';
import { ListRefresh } from './ListRefresh';
import { LongList, type LongListProps } from './LongList';
import { MoreRows } from './MoreRows';
import { RecordRow } from './RecordRow';
import { useReadersPlace } from './useReadersPlace';

/** The height of an order's card. */
const USUAL_HEIGHT = 119;

export interface ListPages<Row> {
  /** Nothing until the first reply. */
  rows?: Row[];
  /** Why there are none. */
  failure?: unknown;
  version?: number;
  keepsPlace?: boolean;
  /** How the next page is getting on. */
  more?: 'loading' | 'failed';
  pager: {
    /** Reads the first page, also again. */
    load(): Promise<unknown>;
    loadMore?(): Promise<unknown>;
    /** What tells a row from the others; its `id` unless given. */
    keyOf?(row: Row): unknown;
  };
}

interface PagedListProps<Row> extends Omit<
  LongListProps<Row>,
  'data' | 'keyExtractor' | 'onScroll'
> {
  /** What `usePagedList` returned. */
  list: ListPages<Row>;
  /** What tells a row from the others, where the pager's key does not. */
  keyOf?: (row: Row) => string;
  /** Said when the first page could not be read. */
  failed: string;
  /** Stands where there are no rows, and says what to do. */
  ListEmptyComponent: LongListProps<Row>['ListEmptyComponent'];
}

/** A list that is read page by page as it is scrolled. See `LongList` on rows with a state. */
export function PagedList<Row extends object>({
  list,
  failed,
  keyOf = (row) => String(list.pager.keyOf ? list.pager.keyOf(row) : Reflect.get(row, 'id')),
  ListEmptyComponent,
  ListFooterComponent,
  renderItem,
  contentContainerStyle,
  ...props
}: PagedListProps<Row>) {
  const { baseStyles } = useThemeStyles();
  // Another function would have every row drawn again.
  const drawRow = useCallback<LongListProps<Row>['renderItem']>(
    (row) => <RecordRow of={row.item} draw={() => renderItem(row)} />,
    [renderItem],
  );
  const { rows, failure, more, pager } = list;
  const load = () => pager.load();
  const first = rows?.[0] && keyOf(rows[0]);
  const { scroller, turn, onScroll } = useReadersPlace({ ...list, first });
  const missing = !rows && <RecordFrame of={{ failure, load }} failed={failed} />;
  // A header is there from the start, and has the rest below it.
  if (missing && !props.ListHeaderComponent) return missing;
  return (
    <LongList
      style={baseStyles.background}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={rows ?? []}
      estimatedItemSize={USUAL_HEIGHT}
      maintainVisibleContentPosition
      keyExtractor={(row) => `${turn} ${keyOf(row)}`}
      renderItem={drawRow}
      ListEmptyComponent={missing || ListEmptyComponent}
      ListFooterComponent={
        more ? <MoreRows state={more} retry={() => pager.loadMore?.()} /> : ListFooterComponent
      }
      onEndReached={() => void pager.loadMore?.()}
      onEndReachedThreshold={0.5}
      onScroll={onScroll}
      refreshControl={<ListRefresh refresh={load} />}
      {...props}
      ref={scroller}
    />
  );
}

// What stands in the place of rows lies in the middle of the room that is left.
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
