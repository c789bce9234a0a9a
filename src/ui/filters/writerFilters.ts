import { Constants } from '@/core/constants';
import type { TextKey } from '@/core/texts';
import { activityOptions } from './activityOptions';
import type { SheetResult } from './sortTables';

/** What the writers can be filtered by, in the order of the sheet. */
export const writerFilters = {
  types: 'WRITER_FILTERS.ASSIGNMENT_TYPE',
  subjects: 'WRITER_FILTERS.SUBJECT',
  languages: 'WRITER_FILTERS.LANGUAGE',
  activity: 'WRITER_FILTERS.LAST_ACTIVITY',
} as const satisfies Record<string, TextKey>;

export type WriterFilterName = keyof typeof writerFilters;

export const writerFilterNames = Object.keys(writerFilters) as WriterFilterName[];

/** The values in force, as the list passes them: ids joined by commas; "all" is no filter. */
export type WriterFilterProps = Partial<Record<WriterFilterName, string>> | 'all';

type Value = number | string;

/** The chosen values of each filter; at most one for the activity. */
type WriterChoice = Record<WriterFilterName, Value[]>;

const idsOf = (list?: string) => (list ? list.split(',').map(Number) : []);

export const noChoice: WriterChoice = { types: [], subjects: [], languages: [], activity: [] };

export function choiceOf(filterProps?: WriterFilterProps | null): WriterChoice {
  if (!filterProps || filterProps === 'all') return noChoice;
  const { types, subjects, languages, activity } = filterProps;
  return {
    types: idsOf(types),
    subjects: idsOf(subjects),
    languages: idsOf(languages),
    activity: activity ? [activity] : [],
  };
}

/** What the sheet hands over: the filters that have values. */
export function resultOf(choice: WriterChoice, saveDefault: boolean): SheetResult {
  const used = writerFilterNames.filter((name) => choice[name].length > 0);
  return {
    ...Object.fromEntries(used.map((name) => [name, choice[name].join(',')])),
    saveDefault,
  };
}

interface WriterOption {
  value: Value;
  text?: string;
  country?: string;
}

/** The values that one filter offers. */
export function optionsOf(name: WriterFilterName): WriterOption[] {
  if (name === 'activity') return activityOptions();
  const rows: { value: Value; title?: string; country?: string }[] =
    Constants.directoryValue?.[name] ?? [];
  return rows.map(({ value, title, country }) => ({ value: Number(value), text: title, country }));
}
