import { type Ref, useState } from 'react';
import { FlashList, type FlashListProps, type FlashListRef } from '@/platform/flashList';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useThemeStyles } from '@/ui/theme';
import { ListRefresh } from './ListRefresh';
import { MoreRows } from './MoreRows';

/** Points. */
const AWAY_FROM_START = 60;

export interface ListPages<Row> {
  /** Nothing until the first reply. */
  rows?: Row[];
  /** Why there are none. */
  failure?: unknown;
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

interface PagedListProps<Row> extends Omit<FlashListProps<Row>, 'data'> {
  /** Scrolls it. */
  ref?: Ref<FlashListRef<Row>>;
  /** What `usePagedList` returned. */
  list: ListPages<Row>;
  /** Said when the first page could not be read. */
  failed: string;
  /** Stands where there are no rows, and says what to do. */
  ListEmptyComponent: FlashListProps<Row>['ListEmptyComponent'];
}

/**
 * A list that is read page by page as it is scrolled. Rows are used again for other records:
 * one that keeps a state of its own needs the record's id as its `key`.
 */
export function PagedList<Row extends object>({
  list,
  failed,
  ListEmptyComponent,
  ListFooterComponent,
  ...props
}: PagedListProps<Row>) {
  const { baseStyles } = useThemeStyles();
  const { rows, failure, more, pager } = list;
  const [isAway, setAway] = useState(false);
  const load = () => pager.load();
  const keyOf = (row: Row) => String(pager.keyOf ? pager.keyOf(row) : Reflect.get(row, 'id'));
  const missing = !rows && <RecordFrame of={{ failure, load }} failed={failed} />;
  // A header is there from the start, and has the rest below it.
  if (missing && !props.ListHeaderComponent) return missing;
  return (
    <FlashList
      style={baseStyles.background}
      data={rows}
      keyExtractor={keyOf}
      ListEmptyComponent={missing || ListEmptyComponent}
      ListFooterComponent={
        more ? <MoreRows state={more} retry={() => pager.loadMore?.()} /> : ListFooterComponent
      }
      onEndReached={() => void pager.loadMore?.()}
      onEndReachedThreshold={0.5}
      // A new row at the start is seen there, and moves nothing for whoever has scrolled on.
      maintainVisibleContentPosition={{ disabled: !isAway }}
      refreshControl={<ListRefresh refresh={load} />}
      {...props}
      onScroll={(event) => {
        setAway(event.nativeEvent.contentOffset.y > AWAY_FROM_START);
        props.onScroll?.(event);
      }}
    />
  );
}
