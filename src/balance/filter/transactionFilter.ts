import type { ListKeys } from '@/core/lists/infiniteList';

/** What the transactions are narrowed by, as the server takes it: values joined by commas, and days. */
export interface TransactionFilter {
  state?: string;
  transaction_type?: string;
  /** DD-MM-YYYY */
  date_from?: string;
  date_to?: string;
}

/** Merged into a list's query, these keys remove the filter. */
export const NO_FILTER = {
  state: undefined,
  transaction_type: undefined,
  date_from: undefined,
  date_to: undefined,
};

/** The filter among the keys of a list's query. */
export const filterOf = (query: ListKeys): TransactionFilter =>
  Object.fromEntries(Object.entries(query).filter(([name, value]) => name in NO_FILTER && value));

/** The number on the filter button; a range of days counts once. */
export const filterCount = ({ date_from, date_to, ...others }: TransactionFilter) =>
  Object.keys(others).length + (date_from || date_to ? 1 : 0);
