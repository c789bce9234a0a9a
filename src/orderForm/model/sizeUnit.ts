import type { Directory, DirectoryEntry } from '@/core/records/directory';
import type { AssignmentTypeDetails, DraftFields } from '@/core/records/orderDraft';

/** The id of the type "Other", for which the customer enters a name. */
export const OTHER_TYPE = 17;

/** The assignment type that may have more than the usual number of sources. */
export const isThesis = (type?: Pick<DirectoryEntry, 'title'> | null) =>
  type?.title === 'Thesis / Dissertation';

/** The most sources that every assignment type may have. */
const MOST_SOURCES = 30;

/** Whether a type allows so many sources. */
export const fitsSources = (type?: Pick<DirectoryEntry, 'title'> | null, count?: number | null) =>
  isThesis(type) || (count ?? 0) <= MOST_SOURCES;

/** What the directory itself says of a type, until the server has told the details. */
export function knownDetails({ types }: Partial<Directory>, type?: number | null) {
  const entry = types?.find(({ value }) => value === type);
  return entry && { quantity_type_key: entry.quantity_type_key };
}

export const hasOtherUnit = (held?: AssignmentTypeDetails, next?: AssignmentTypeDetails) =>
  Boolean(held?.quantity_type_key && next) && held?.quantity_type_key !== next?.quantity_type_key;

/** Clears a size that was given in another unit. */
export const noSize: DraftFields = { quantity: null, space: 1, words_count: null };
