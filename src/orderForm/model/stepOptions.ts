import { entriesFor } from '@/core/orders/draft/draftFields';
import type { Directory, DirectoryEntry, TypeGroup } from '@/core/records/directory';
import { createGroupsWithRecentSubjects, type SubjectGroup } from './subjectGroups';

const POPULAR_TYPES = [1, 13, 107, 120, 22, 8];
const SERVICES = [1, 2, 3, 4, 5, 6];
const LEVELS = [1, 4, 2, 5, 3];
const POPULAR_SUBJECTS = [63, 11, 35, 77, 62, 48, 29, 37, 91, 161, 79];

/** The steps that hold one entry of the directory. */
export type DirectoryFlag = 'product' | 'service' | 'level' | 'language' | 'subject';

interface StepOptions {
  /** To pick with one tap. */
  chips: DirectoryEntry[];
  /** The groups of the list that holds all of them. */
  groups?: SubjectGroup[] | TypeGroup[];
}

/** The entries with these values, in this order. */
function pick<Entry extends DirectoryEntry>(entries: Entry[] = [], values: number[]) {
  return values.flatMap((value) => entries.find((entry) => entry.value === value) ?? []);
}

export function stepOptions(flag: DirectoryFlag, directory: Partial<Directory>): StepOptions {
  switch (flag) {
    case 'product':
      return { chips: pick(directory.types, POPULAR_TYPES), groups: directory.types_group };
    case 'subject': {
      const { subjects = [] } = directory;
      const groups = createGroupsWithRecentSubjects(subjects);
      return { chips: pick(subjects, POPULAR_SUBJECTS), groups };
    }
    case 'service':
      return { chips: pick(directory.services, SERVICES) };
    case 'level':
      return { chips: pick(directory.levels, LEVELS) };
    default:
      return { chips: entriesFor(flag, directory) };
  }
}
