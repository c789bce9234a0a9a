import type { ListValues, SheetResult } from '@/ui/filters/listValues';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortSheet } from '@/ui/filters/SortSheet';
import { useSortOrFilterSheet } from '@/ui/filters/useSortOrFilterSheet';
import { AppBottomSheet } from '@/ui/sheet/AppBottomSheet';
import { WriterFilter } from '../filters/WriterFilter';
import type { useWriters } from './useWriters';

const DEFAULT_SORT = 'availability';
const SORTS: ListValues = {
  parameter: 'ordering',
  rows: {
    'WRITERS.AVAILABILITY': DEFAULT_SORT,
    'WRITERS.MOST_RELEVANT': 'mostrelevant',
    'WRITERS.RATING': 'rating',
  },
};
const SORT_HEIGHT = 265;
const FILTER_HEIGHT = 435;

type InviteBarProps = Pick<
  ReturnType<typeof useWriters>,
  'list' | 'activity' | 'sort' | 'filterByActivity'
>;

/** Sorts the writers who can be invited, and filters them by when they were last seen. */
export function InviteBar({ list, activity, sort, filterByActivity }: InviteBarProps) {
  const { sheet, isFilter, openSort, openFilter, close, setHeight } = useSortOrFilterSheet();
  const ordering = String(list.query.ordering ?? DEFAULT_SORT);

  const applyInvite = (result: SheetResult) => {
    close();
    void filterByActivity(result);
  };

  return (
    <>
      <SortAndFilterBar
        sortUsed={ordering !== DEFAULT_SORT}
        filterUsed={activity !== undefined}
        availableFilterCount={activity === undefined ? 0 : 1}
        sortPressed={openSort}
        filterPressed={openFilter}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap={isFilter ? FILTER_HEIGHT : SORT_HEIGHT}>
        {isFilter ? (
          <WriterFilter
            mainFilter={false}
            filterProps={activity ? { activity } : 'all'}
            setHeight={setHeight}
            close={close}
            applyAll={applyInvite}
            applyInvite={applyInvite}
          />
        ) : (
          <SortSheet
            sorts={SORTS}
            inForce={ordering}
            apply={(result) => void sort(result)}
            close={close}
          />
        )}
      </AppBottomSheet>
    </>
  );
}
