import type { PublicProfile } from '@/core/records/account';
import type { DirectoryEntry } from '@/core/records/directory';

export type ProfileTextKey = 'nickname' | 'short_about' | 'long_about';
export type ProfileListKey = 'languages' | 'academic_degree' | 'services' | 'types' | 'subjects';
export type ProfileKey = ProfileTextKey | ProfileListKey;

export interface ProfileText {
  key: ProfileTextKey;
  title: string;
  placeholder: string;
  /** Edited on a separate screen. */
  multiline: boolean;
  min: number;
  max: number;
}

export interface ProfileList {
  key: ProfileListKey;
  title: string;
  /** Several entries may be chosen. */
  multi: boolean;
}

export const profileTexts: readonly ProfileText[] = [
  {
    key: 'nickname',
    title: 'Nickname:',
    placeholder: 'Type your nickname...',
    multiline: false,
    min: 4,
    max: 25,
  },
  {
    key: 'short_about',
    title: 'About me (short):',
    placeholder: 'Short text about me...',
    multiline: true,
    min: 10,
    max: 65,
  },
  {
    key: 'long_about',
    title: 'Long about:',
    placeholder:
      'Detailed about (This text MUST be unique, grammatically correct and thoroughly formatted)',
    multiline: true,
    min: 500,
    max: 5000,
  },
];

export const profileLists: readonly ProfileList[] = [
  { key: 'languages', title: 'Native language', multi: true },
  { key: 'academic_degree', title: 'Academic degree', multi: false },
  { key: 'services', title: 'Services', multi: true },
  { key: 'types', title: 'Type of assignments', multi: true },
  { key: 'subjects', title: 'Subjects', multi: true },
];

/** The values of the fields. Entries of the directory are stored by their `value`. */
export type ProfileValues = Record<ProfileTextKey, string> & Record<ProfileListKey, number[]>;

const valuesOf = (entries: DirectoryEntry[] | DirectoryEntry | null | undefined) =>
  [entries ?? []].flat().map(({ value }) => value);

export function profileValues(profile: PublicProfile): ProfileValues {
  return {
    nickname: profile.nickname || '',
    short_about: profile.short_about || '',
    long_about: profile.long_about || '',
    languages: valuesOf(profile.languages),
    academic_degree: valuesOf(profile.academic_degree),
    services: valuesOf(profile.services),
    types: valuesOf(profile.types),
    subjects: valuesOf(profile.subjects),
  };
}

/** The length that counts for the limits: without spaces at either end. */
export const lengthOf = (text: string) => text.trim().length;

/** Whether a text is long enough for the server. */
export function isLongEnough({ min }: ProfileText, text: string) {
  return lengthOf(text) >= min;
}
