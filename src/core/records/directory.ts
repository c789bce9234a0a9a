export interface DirectoryEntry {
  value: number;
  title: string;
}

/** The unit in which the size of an assignment type is counted. */
export type QuantityTypeKey =
  'pages' | 'slides' | 'slides_with_notes' | 'questions' | 'tasks' | 'problems' | 'word_problems';

export interface AssignmentType extends DirectoryEntry {
  type_group_value: number;
  type_group_title: string;
  quantity_type_key: QuantityTypeKey;
}

export interface TypeGroup extends DirectoryEntry {
  /** The customer proposes the price. */
  is_manual_price: boolean;
}

export interface Subject extends DirectoryEntry {
  subject_group_title: string;
  recent?: boolean;
}

export interface Language extends DirectoryEntry {
  country?: string;
}

/** Double spacing comes first, single spacing second. */
export interface Spacing extends DirectoryEntry {
  /** The words of one page. */
  words_count: number;
}

/** Titles of document types by their ids. */
export type FileTypes = Record<string, string>;

/** The order options as the server sends them. */
export interface ServerDirectory {
  types: AssignmentType[];
  types_group: TypeGroup[];
  subjects: Subject[];
  languages: Language[];
  levels: DirectoryEntry[];
  services: DirectoryEntry[];
  spaces: Spacing[];
  styles: DirectoryEntry[];
  academic_degree: DirectoryEntry[];
  order_file_types: { general: FileTypes; addons: FileTypes };
  /** Only the keys of `extensions` matter; `max_size` is in bytes. */
  file_settings: { extensions: Record<string, unknown>; max_size: number };
}

/** The order options together with the two lists that the client makes itself. */
export interface Directory extends ServerDirectory {
  quantity: DirectoryEntry[];
  number_of_sources: DirectoryEntry[];
}

export interface CustomerSettings {
  available_private_order?: boolean;
  is_budget_button_enabled?: boolean;
}
