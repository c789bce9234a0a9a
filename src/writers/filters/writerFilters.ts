import { Constants } from '@/core/constants';
import { translate } from '@/core/texts';
import {
  type FilterChoice,
  type FilterGroup,
  type FilterGroupOption,
  idsOf,
  joinedChoice,
} from '@/ui/filters/filterGroups';
import type { SheetResult } from '@/ui/filters/listValues';
import { activityOptions } from './activityOptions';

type WriterFilterName = 'types' | 'subjects' | 'languages' | 'activity';

/** The values in force, as the list passes them: ids joined by commas; "all" is no filter. */
export type WriterFilterProps = Partial<Record<WriterFilterName, string>> | 'all';

/** What the writers can be filtered by, in the order of the sheet. */
export const writerFilterGroups = (): (FilterGroup & { name: WriterFilterName })[] => [
  {
    name: 'types',
    title: translate('WRITER_FILTERS.ASSIGNMENT_TYPE'),
    options: () => directoryOptions('types'),
    isSearched: true,
    height: 625,
  },
  {
    name: 'subjects',
    title: translate('WRITER_FILTERS.SUBJECT'),
    options: () => directoryOptions('subjects'),
    isSearched: true,
    height: 625,
  },
  {
    name: 'languages',
    title: translate('WRITER_FILTERS.LANGUAGE'),
    options: () => directoryOptions('languages'),
    height: 350,
  },
  {
    name: 'activity',
    title: translate('WRITER_FILTERS.LAST_ACTIVITY'),
    options: activityOptions,
    isSingle: true,
    height: 395,
    badge: (values) => ({ type: 'single', activity: true, extraBadgeValue: values }),
  },
];

export function choiceOf(filterProps?: WriterFilterProps | null) {
  const { types, subjects, languages, activity } =
    !filterProps || filterProps === 'all' ? {} : filterProps;
  return {
    types: idsOf(types),
    subjects: idsOf(subjects),
    languages: idsOf(languages),
    activity: activity ? [activity] : [],
  };
}

/** What the sheet hands over: the filters that have values. */
export const resultOf = (choice: FilterChoice, saveDefault: boolean): SheetResult => ({
  ...joinedChoice(choice),
  saveDefault,
});

function directoryOptions(name: 'types' | 'subjects' | 'languages'): FilterGroupOption[] {
  const rows: { value: number | string; title?: string; country?: string }[] =
    Constants.directoryValue?.[name] ?? [];
  return rows.map(({ value, title, country }) => ({ value: Number(value), text: title, country }));
}
