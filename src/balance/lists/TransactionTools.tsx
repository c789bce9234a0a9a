import { sendEvent } from '@/core/tracking/sendEvent';
import type { ListValues, SortValue } from '@/ui/filters/listValues';
import { SortAndFilterButtons } from '@/ui/filters/SortAndFilterButtons';
import { SortSheet } from '@/ui/filters/SortSheet';
import { useSortOrFilterSheet } from '@/ui/filters/useSortOrFilterSheet';
import { AppBottomSheet } from '@/ui/sheet/AppBottomSheet';
import { filterCount, filterOf, NO_FILTER } from '../filter/transactionFilter';
import { TransactionFilterSheet } from '../filter/TransactionFilterSheet';
import type { useMoneyList } from './useMoneyList';

/** Waits until the filter sheet has closed. */
const FILTER_DELAY_MS = 1500;

const SORTS: ListValues = {
  parameter: 'ordering',
  rows: { 'BALANCE.ALL': 'all', 'BALANCE.LOW_HIGH': 'amount', 'BALANCE.HIGH_LOW': '-amount' },
};

interface TransactionToolsProps {
  list: Pick<ReturnType<typeof useMoneyList<'transactions'>>, 'query' | 'pager'>;
}

/** The buttons and sheets that sort and filter the transactions. */
export function TransactionTools({ list: { query, pager } }: TransactionToolsProps) {
  const { sheet, isFilter, openSort, openFilter, close, setHeight } = useSortOrFilterSheet();
  const ordering = (query.ordering ?? 'all') as SortValue;
  const inForce = filterOf(query);

  return (
    <>
      <SortAndFilterButtons
        pressSort={openSort}
        pressFilter={openFilter}
        sortUsed={ordering !== 'all'}
        availableFilterCount={filterCount(inForce)}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap={isFilter ? 300 : undefined}>
        {isFilter ? (
          <TransactionFilterSheet
            filterProps={inForce}
            setHeight={setHeight}
            close={close}
            applyAll={(filter) => {
              sendEvent('app_filter_balance');
              void pager.filter({ ...NO_FILTER, ...filter }, FILTER_DELAY_MS);
            }}
          />
        ) : (
          <SortSheet
            sorts={SORTS}
            inForce={ordering}
            close={close}
            apply={(choice) => {
              sendEvent('app_sort_balance');
              void pager.filter(choice);
            }}
          />
        )}
      </AppBottomSheet>
    </>
  );
}
