import type { DirectoryEntry, TypeGroup } from '@/core/records/directory';
import type { SizeType } from '@/core/records/order';
import type { VasChoice } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import type { FormControl } from '@/ui/forms/formControl';
import type { DeadlinePreset } from './deadlinePresets';
import type { SubjectGroup } from './subjectGroups';

/** What the editors of the steps store, by the names of the draft's members. */
export interface StepValues {
  product: DirectoryEntry;
  /** The customer's own words for the type "Other". */
  category_other_description: string;
  service: DirectoryEntry;
  level: DirectoryEntry;
  language: DirectoryEntry;
  quantity: number;
  space: number;
  words_count: number;
  size_type: SizeType;
  /** A text when it comes from a draft. */
  deadline: Date | string;
  for_final_date: string;
  new_vas_features: VasChoice[];
  topic: string;
  /** The title, also of a subject that the customer has typed. */
  subject: string;
  description: string;
  number_of_sources: DirectoryEntry;
  style: DirectoryEntry;
  /** 1 or true for a private order. */
  is_private: 0 | 1 | true;
  promocode: string;
}

export type StepValueName = keyof StepValues;

/** The values that a step saves together; null empties one. */
export type SavedValues = { [Name in StepValueName]?: StepValues[Name] | null };

type StepControls = { [Name in StepValueName]?: FormControl<StepValues[Name] | null> };

/** The name of a step's main value, which tells the steps apart. */
export type StepFlag = Exclude<
  StepValueName,
  | 'category_other_description'
  | 'space'
  | 'words_count'
  | 'size_type'
  | 'for_final_date'
  | 'style'
>;

export interface OrderFormStep extends StepControls {
  flag: StepFlag;
  title: string;
  /** How analytics call the step. */
  screen_name: string;
  /** The text of the button that opens the list of options; without it they lie open. */
  selectorTitle?: string;
  displayComplete: boolean;
  /** The step is open: its editor shows in place of its summary. */
  displayUnComplete: boolean;
  directoryGroup?: SubjectGroup[] | TypeGroup[];
  directoryTypes?: DirectoryEntry[];
  popular?: (DirectoryEntry | DeadlinePreset)[];
  /** A heading and the lines under it. */
  info?: string[];
  vasList?: VasFeature[];
  titleStyle?: string;
  secondTitle?: string;
  secondTitleStyle?: string;
  directoryTypesStyles?: DirectoryEntry[];
}
