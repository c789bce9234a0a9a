import type { AssignmentType, Directory, DirectoryEntry } from '@/core/records/directory';
import { type ChoiceGroup, choiceRows, searchedGroups } from '@/ui/choice/choiceRows';
import { createGroupsWithRecentSubjects } from '../model/subjectGroups';

const CUSTOM_SUBJECT = 'Add custom subject';
/** The server uses this id for every subject that a customer has typed. */
const CUSTOM_SUBJECT_ID = 200;

/** The assignment types in their groups; a group keeps its heading whatever is searched for. */
export function typeRows({ types_group = [], types = [] }: Partial<Directory>, search = '') {
  const groups = types_group.map(({ value, title }): ChoiceGroup<AssignmentType> => {
    return { value, title, options: types.filter((type) => type.type_group_title === title) };
  });
  return choiceRows(searchedGroups(groups, search));
}

/** The subjects in their groups. One that is not among them can be added as it was typed. */
export function subjectRows({ subjects = [] }: Partial<Directory>, search = '') {
  const groups = createGroupsWithRecentSubjects(subjects).map(
    ({ subjects: options, ...group }): ChoiceGroup<DirectoryEntry> => ({ ...group, options }),
  );
  const matches = searchedGroups(groups, search).filter(
    ({ options }) => !search || options.length > 0,
  );
  if (matches.length > 0) return choiceRows(matches);
  const custom = { title: search.trim(), value: CUSTOM_SUBJECT_ID };
  return choiceRows([{ value: groups.length + 1, title: CUSTOM_SUBJECT, options: [custom] }]);
}
