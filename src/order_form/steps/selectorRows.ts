import type { AssignmentType, DirectoryEntry } from '@/core/records/directory';
import { normalizeText } from '@/ui/search/normalizeText';
import type { OrderFormStep } from '../model/orderFormStep';
import type { SubjectGroup } from '../model/subjectGroups';

const CUSTOM_SUBJECT = 'Add custom subject';
/** The server's id of every subject that a customer has typed. */
const CUSTOM_SUBJECT_ID = 200;

/** A line of the selector: the heading of a group, or an entry. */
export interface SelectorRow {
  key: string;
  heading?: string;
  entry?: DirectoryEntry;
}

const oneSpace = (text: string) => text.replace(/\s+/g, ' ').trim();

/** `search` is normalised, so that titles with marks and accents are compared without them too. */
function isFound(title: string, search: string) {
  const plain = oneSpace(search);
  return title.toLowerCase().includes(search) || oneSpace(normalizeText(title)).includes(plain);
}

function groupRows(group: DirectoryEntry, entries: DirectoryEntry[]): SelectorRow[] {
  const rows = entries.map((entry) => ({ key: `${group.value}-${entry.value}`, entry }));
  return group.title ? [{ key: `${group.value}`, heading: group.title }, ...rows] : rows;
}

function subjectRows(groups: SubjectGroup[], search: string) {
  if (!search) return groups.flatMap((group) => groupRows(group, group.subjects));
  const found = groups.flatMap((group) => {
    const subjects = group.subjects.filter(({ title }) => isFound(title, search));
    return subjects.length > 0 ? groupRows(group, subjects) : [];
  });
  if (found.length > 0) return found;
  const custom = {
    subject_group_title: CUSTOM_SUBJECT,
    title: search,
    value: CUSTOM_SUBJECT_ID,
  };
  return groupRows({ value: groups.length + 1, title: CUSTOM_SUBJECT }, [custom]);
}

/** What a selector lists for a search text as the search field hands it over. */
export function selectorRows(
  flag: OrderFormStep['flag'],
  directoryGroup: OrderFormStep['directoryGroup'],
  directoryTypes: DirectoryEntry[] = [],
  search = '',
): SelectorRow[] {
  if (flag === 'subject') return subjectRows((directoryGroup ?? []) as SubjectGroup[], search);
  const found = directoryTypes.filter(({ title }) => !search || isFound(title, search));
  if (!directoryGroup) return found.map((entry) => ({ key: String(entry.value), entry }));
  return directoryGroup.flatMap((group) =>
    groupRows(
      group,
      found.filter((entry) => (entry as AssignmentType).type_group_title === group.title),
    ),
  );
}
