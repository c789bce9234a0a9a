import { entriesFor, type ListedField } from '@/core/orders/draft/draftFields';
import type { Directory, DirectoryEntry } from '@/core/records/directory';
import { subjectRows, typeRows } from '@/orderForm/steps/directoryRows';
import { type ChoiceRow, choiceRows, searchedGroups } from '@/ui/choice/choiceRows';

interface PickerKind {
  rowsFor: (directory: Partial<Directory>, search: string) => ChoiceRow<DirectoryEntry>[];
  hasSearch?: boolean;
  /** The analytics event of a choice, and the parameter that holds its title. */
  event: string;
  parameter: string;
  screen_name: string;
}

const SECOND = 'Order Second Screen';
const THIRD = 'Order Third Screen';

const listOf =
  (field: ListedField): PickerKind['rowsFor'] =>
  (directory, search) =>
    choiceRows(searchedGroups([{ options: entriesFor(field, directory) }], search));

/** The title of a number of sources; 0 stands for any number. */
export const sourcesTitle = ({ value, title }: DirectoryEntry) =>
  value === 0 ? 'Not specified' : title;

/** The lists of the wizard, by the names of their routes. */
const PICKERS = {
  AssignmentType: {
    rowsFor: typeRows,
    hasSearch: true,
    event: 'of_type_of_work',
    parameter: 'type_of_work',
    screen_name: SECOND,
  },
  ServicesScreen: {
    rowsFor: listOf('service'),
    event: 'of_service_type',
    parameter: 'service_type',
    screen_name: SECOND,
  },
  EducationLevel: {
    rowsFor: listOf('level'),
    event: 'of_work_level',
    parameter: 'type_of_work',
    screen_name: SECOND,
  },
  LanguagesScreen: {
    rowsFor: listOf('language'),
    event: 'of_language',
    parameter: 'language',
    screen_name: SECOND,
  },
  Subject: {
    rowsFor: subjectRows,
    hasSearch: true,
    event: 'of_subject',
    parameter: 'subject',
    screen_name: THIRD,
  },
  NumberOfSource: {
    rowsFor: (directory, search) =>
      listOf('number_of_sources')(directory, search).map(({ key, option }) => ({
        key,
        option: option && { ...option, title: sourcesTitle(option) },
      })),
    hasSearch: true,
    event: 'of_number_sources',
    parameter: 'number_sources',
    screen_name: THIRD,
  },
  CitationStyle: {
    rowsFor: listOf('style'),
    event: 'of_citation_style',
    parameter: 'citation_style',
    screen_name: THIRD,
  },
} satisfies Record<string, PickerKind>;

export type PickerRoute = keyof typeof PICKERS;

export const pickerKind = (route: PickerRoute): PickerKind => PICKERS[route];
