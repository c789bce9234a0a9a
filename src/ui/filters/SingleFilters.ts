export interface FilterOption {
  value: number;
  label?: string | null;
}

interface DirectoryRow {
  value: number | string;
  title?: string | null;
}

/** Turns rows of the directory into the options of a filter sheet. */
export class SingleFilters {
  readonly filters: FilterOption[];
  readonly defaultFilter: { value: null; label: string };

  constructor(items: readonly DirectoryRow[] | null | undefined, label = 'Subject') {
    this.filters = (items ?? []).map(({ value, title }) => ({
      value: Number(value),
      label: title,
    }));
    this.defaultFilter = { value: null, label };
  }

  getFilters() {
    return { filters: this.filters, defaultFilter: this.defaultFilter };
  }
}
