import { type TextKey, translateAny } from '@/core/texts';

export type SortValue = string | boolean;

/** What a list can be sorted by, or filtered by one value at a time. */
export interface ListValues {
  /** The name under which the server knows the value. */
  parameter: string;
  /** The values, by their texts. */
  rows: Partial<Record<TextKey, SortValue>>;
}

export interface SheetRow {
  text: string;
  value: SortValue;
}

/** What the sort and filter sheets hand back. */
export type SheetResult = Record<string, SortValue>;

export const rowsOf = ({ rows }: ListValues): SheetRow[] =>
  Object.entries(rows).map(([key, value]) => ({ text: translateAny(key), value }));

/** What a value is called. */
export const titleOf = (values: ListValues, wanted?: unknown) =>
  rowsOf(values).find(({ value }) => value === wanted)?.text;
