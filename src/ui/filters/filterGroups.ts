import type { ReactNode } from 'react';
import type { ExtraBadgeProps } from './ExtraBadge';

export type FilterValue = number | string;

export interface FilterGroupOption {
  value: FilterValue;
  text?: string;
  country?: string;
}

/** One group of a `GroupedFilter`: values that are ticked and applied together. */
export interface FilterGroup {
  name: string;
  title: string;
  /** Only one value at a time. */
  isSingle?: boolean;
  options?: () => FilterGroupOption[];
  /** A search field stands above the options. */
  isSearched?: boolean;
  /** Fields of its own stand in place of the options. */
  fields?: (values: FilterValue[], change: (values: FilterValue[]) => void) => ReactNode;
  /** Why the values cannot be applied together. */
  problem?: (values: FilterValue[]) => string | undefined;
  /** The values that mean "no filter"; none unless given. */
  none?: FilterValue[];
  /** The height in points of the sheet while the group is open. */
  height: number;
  /** What the group's row shows of its values; their number unless given. */
  badge?: (values: FilterValue[]) => ExtraBadgeProps & {
    budgetMin?: string | null;
    budgetMax?: string | null;
  };
}

/** The values of each group by its name. */
export type FilterChoice = Record<string, FilterValue[]>;

/** A choice as the lists' queries take it: joined by commas, without the groups that have no value. */
export const joinedChoice = (choice: FilterChoice): Record<string, string> =>
  Object.fromEntries(
    Object.entries(choice).flatMap(([name, values]) =>
      values.length > 0 ? [[name, values.join(',')]] : [],
    ),
  );

/** The ids of a group in such a query. */
export const idsOf = (joined = '') => (joined ? joined.split(',').map(Number) : []);

export const valuesOf = (choice: FilterChoice, { name, none = [] }: FilterGroup) =>
  choice[name] ?? none;

export const noChoice = (groups: FilterGroup[]): FilterChoice =>
  Object.fromEntries(groups.map(({ name, none = [] }) => [name, none]));

export const isFiltered = (choice: FilterChoice, groups: FilterGroup[]) =>
  groups.some((group) => valuesOf(choice, group).join() !== (group.none ?? []).join());
