import { use, useEffect } from 'react';
import { useUser } from '@/core/contexts/user';
import { sendEvent } from '@/core/tracking/sendEvent';
import { type SheetResult, titleOf } from '@/ui/filters/listValues';
import { SingleValueFilter } from '@/ui/filters/SingleValueFilter';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortSheet } from '@/ui/filters/SortSheet';
import { useSortOrFilterSheet } from '@/ui/filters/useSortOrFilterSheet';
import { AppBottomSheet } from '@/ui/sheet/AppBottomSheet';
import { filterCount, filterOf, NO_FILTER } from './availableFilter';
import { JobsFilter, type JobsFilterResult } from './JobsFilter';
import { JobsFilterContext } from './JobsFilterContext';
import { orderLists } from './orderLists';
import type { OrderListStart, OrderRows } from './useOrders';

const FILTER_HEIGHT = 450;
/** The sheet has closed by then. */
const APPLY_DELAY_MS = 1000;

/** Without the rows, so that a new page does not draw the buttons again. */
type OrderToolsProps = OrderListStart & Pick<OrderRows, 'sort' | 'query' | 'pager' | 'view'>;

/** The buttons above a list of orders, and the sheet in which it is sorted or filtered. */
export function OrderTools({
  status,
  defaultSort,
  defaultFilter,
  sort,
  query,
  pager,
  view,
}: OrderToolsProps) {
  const { sheet, isFilter, openSort, openFilter, close, setHeight } = useSortOrFilterSheet();
  const { isCustomer } = useUser();
  const tellFilter = use(JobsFilterContext);
  const inForce = filterOf(query);
  const { sorts, filters, sortHeight } = orderLists[status];
  const hasManyFilters = status === 'available';

  const { filter: named } = inForce;
  useEffect(() => tellFilter?.(status, named), [tellFilter, status, named]);

  const sortOrders = (result: SheetResult) => {
    const what = result.isFilter ? 'filter' : 'sort';
    sendEvent(`app_${what}_orders_${isCustomer ? 'customer' : 'writer'}`);
    void pager.filter(result, APPLY_DELAY_MS);
    if (!result.isFilter) return;
    if (result.saveDefault) void view.save({ filter: String(result.filter) });
  };
  const sortAvailableOrders = ({ saveDefault, ...filter }: JobsFilterResult) => {
    sendEvent('app_sort_available_writer');
    void pager.filter({ ...NO_FILTER, ...filter }, APPLY_DELAY_MS);
    if (saveDefault) void view.save(filter);
  };

  return (
    <>
      <SortAndFilterBar
        sortTitle={sorts && titleOf(sorts, sort)}
        sortUsed={defaultSort !== undefined && sort !== defaultSort}
        filterUsed={!hasManyFilters && inForce.filter !== defaultFilter}
        availableFilterCount={filterCount(inForce)}
        sortPressed={sorts && openSort}
        filterPressed={filters || hasManyFilters ? openFilter : undefined}
      />
      <AppBottomSheet
        bottomSheetRef={sheet}
        snap={isFilter && hasManyFilters ? FILTER_HEIGHT : sortHeight}
      >
        {isFilter && hasManyFilters && (
          <JobsFilter
            filterProps={inForce}
            setHeight={setHeight}
            close={close}
            applyAll={sortAvailableOrders}
          />
        )}
        {isFilter && filters && (
          <SingleValueFilter
            values={filters}
            inForce={inForce.filter}
            close={close}
            apply={sortOrders}
          />
        )}
        {!isFilter && sorts && (
          <SortSheet sorts={sorts} inForce={sort} close={close} apply={sortOrders} />
        )}
      </AppBottomSheet>
    </>
  );
}
