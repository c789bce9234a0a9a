export interface FilterOption {
  value: number;
  label?: string | null;
}

interface DirectoryRow {
  value: number | string;
  title?: string | null;
}

/** Turns rows of the directory into the options of a filter sheet. */
export const filterOptions = (rows: readonly DirectoryRow[] = []): FilterOption[] =>
  rows.map(({ value, title }) => ({ value: Number(value), label: title }));
