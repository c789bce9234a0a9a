import type { Subject } from '@/core/records/directory';

export interface SubjectGroup {
  value: number;
  title: string;
  subjects: Subject[];
}

/** The subjects in groups. The first one holds those that the customer has ordered lately. */
export function createGroupsWithRecentSubjects(subjects: Subject[]): SubjectGroup[] {
  const titles = new Set(subjects.map((subject) => subject.subject_group_title).filter(Boolean));
  const isRecent = new Set(subjects.filter(({ recent }) => recent).map(({ value }) => value));
  const groups = [...titles].sort().map((title, at) => ({
    value: at + 2,
    title,
    subjects: subjects.filter(
      (subject) => subject.subject_group_title === title && !isRecent.has(subject.value),
    ),
  }));
  const recent = subjects.filter((subject) => subject.recent);
  return [{ value: 1, title: 'My recent subjects', subjects: recent }, ...groups];
}
