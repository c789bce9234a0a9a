import type { PublicProfile } from '@/core/records/account';
import type { DirectoryEntry } from '@/core/records/directory';
import { directory } from '../directory/seedDirectory';
import type { PastWork } from '../records/account';
import type { Marks } from './seedReviews';

/** The directory's entries for some ids. */
export function choose(list: DirectoryEntry[], ...values: number[]): DirectoryEntry[] {
  return list
    .filter(({ value }) => values.includes(value))
    .map(({ value, title }) => ({ value, title }));
}

const LONG_ABOUT =
  'I hold a doctorate in public health and have taught research methods and academic writing at ' +
  'university level for eleven years. My papers rest on current, peer-reviewed sources, and every ' +
  'argument is built step by step, so that you can follow and defend it. I begin with the rubric ' +
  'and an outline, share a draft early, and stay in touch until the last comment is settled. ' +
  'Students come to me for research papers, literature reviews and statistics, most of them for ' +
  'nursing, health policy and psychology. Deadlines are promises to me: if a task does not fit my ' +
  'week, I say so before you hire me.';

export const OSEI_MARKS: Marks = [190, 18, 2, 1, 1];

export const writerProfile: Partial<PublicProfile> = {
  short_about: 'Ph.D. in Public Health. Clear, well-sourced research papers.',
  long_about: LONG_ABOUT,
  languages: choose(directory.languages, 1, 2),
  services: choose(directory.services, 1, 2, 3, 4),
  types: choose(directory.types, 1, 9, 10, 13, 20, 22),
  subjects: choose(directory.subjects, 44, 77, 79, 89, 91, 93),
  academic_degree: { value: 6, title: 'Ph.D.' },
  is_online: true,
  score: 4.9,
};

export const writerPast: PastWork = {
  subjects: { 77: 131, 89: 94, 79: 71, 93: 52 },
  types: { 13: 142, 1: 97, 22: 63, 10: 46 },
  canceled: 6,
};

export const applicantProfile: Partial<PublicProfile> = {
  short_about: 'M.A. in English Literature. Essays with a clear line.',
  languages: choose(directory.languages, 1, 2),
  subjects: choose(directory.subjects, 58, 91),
  academic_degree: choose(directory.academic_degree, 2)[0],
};
