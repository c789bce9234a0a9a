import { SingleValueFilter } from './SingleValueFilter';
import { SortRows } from './SortRows';
import type { SheetResult, SortValue } from './sortTables';

interface SortComponentProps {
  /** The list's key in the sort and filter tables. */
  sortType: string;
  /** The values in force, whose rows are marked. */
  defaultSort?: SortValue | null;
  defaultFilter?: SortValue | null;
  /** Offers the list's filter values in place of its sort options. */
  isFilter?: boolean;
  apply: (result: SheetResult) => void;
  close?: () => void;
  closeFilter?: () => void;
}

/** The sheet in which a list is sorted, or filtered by a single value. */
export function SortSheet({
  sortType,
  defaultSort,
  defaultFilter,
  isFilter = false,
  apply,
  close,
  closeFilter,
}: SortComponentProps) {
  return isFilter ? (
    <SingleValueFilter
      list={sortType}
      inForce={defaultFilter}
      apply={apply}
      close={() => closeFilter?.()}
    />
  ) : (
    <SortRows list={sortType} inForce={defaultSort} apply={apply} close={() => close?.()} />
  );
}
