import { Constants } from '../constants';
import type { Directory, DirectoryEntry } from '../records/directory';

/** The lists of the directory whose rows are a value and its title. */
type TitledList = {
  [List in keyof Directory]: Directory[List] extends DirectoryEntry[] ? List : never;
}[keyof Directory];

type DirectoryValue = number | string | null | undefined;

const FLAGS: Partial<Record<number, string>> = { 1: 'US', 2: 'GB', 3: 'ES', 4: 'FR' };

export const directoryTitles = {
  /** The title of a value, or nothing for no value. Throws when the directory lacks it. */
  selectTitles(list: TitledList, value: DirectoryValue): string {
    if (!value) return '';
    const rows: DirectoryEntry[] | undefined = Constants.directoryValue?.[list];
    const entry = rows?.find((row) => row.value === Number(value));
    if (!entry) throw new Error(`The list "${list}" has no value ${value}`);
    return entry.title;
  },

  /** The title of a value, or "-"; nothing while there is no such list. */
  getValue(
    value: DirectoryValue,
    list: TitledList,
    directory: Partial<Directory> | null = Constants.directoryValue,
  ): string | undefined {
    const rows: DirectoryEntry[] | undefined = directory?.[list];
    return rows && (rows.findLast((row) => row.value === value)?.title ?? '-');
  },

  /** The country whose flag stands for a language. */
  languageCode: (language: number | null | undefined) => FLAGS[language ?? 0],
};
