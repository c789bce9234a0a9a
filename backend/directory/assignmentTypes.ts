import type { AssignmentType, QuantityTypeKey, TypeGroup } from '@/core/records/directory';

type Entry = [value: number, title: string, quantity?: QuantityTypeKey];
type Group = [title: string, isManualPrice: boolean, entries: Entry[]];

const GROUPS: Group[] = [
  [
    'Essays',
    false,
    [
      [1, 'Essay (Any Type)'],
      [2, 'Admission Essay'],
      [3, 'Analytical Essay'],
      [4, 'Argumentative Essay'],
      [5, 'Scholarship Essay'],
      [6, 'Reflective Writing'],
    ],
  ],
  [
    'Academic papers',
    false,
    [
      [13, 'Research Paper'],
      [7, 'Research Proposal'],
      [9, 'Term Paper'],
      [22, 'Case Study'],
      [10, 'Literature Review'],
      [11, 'Annotated Bibliography'],
      [12, 'Book Report / Review'],
      [14, 'Article Review'],
      [15, 'Critical Thinking / Review'],
      [16, 'Lab Report'],
      [140, 'Discussion Post'],
      [18, 'Outline'],
    ],
  ],
  [
    'Thesis and dissertation',
    false,
    [
      [20, 'Thesis / Dissertation'],
      [21, 'Dissertation Chapter'],
      [23, 'Thesis Proposal'],
      [24, 'Capstone Project'],
    ],
  ],
  [
    'Presentations',
    false,
    [
      [120, 'PowerPoint Presentation', 'slides'],
      [121, 'PowerPoint Presentation with speaker notes', 'slides_with_notes'],
      [122, 'Presentation or Speech', 'slides'],
    ],
  ],
  [
    'Business and career',
    false,
    [
      [30, 'Business Plan'],
      [31, 'Business Proposal'],
      [32, 'Report (Any Type)'],
      [33, 'Cover Letter'],
      [34, 'Resume / CV'],
      [35, 'Article Writing'],
    ],
  ],
  [
    'Questions and problems',
    true,
    [
      [8, 'Coursework', 'questions'],
      [107, 'Homework Assignment (Any Type)', 'questions'],
      [101, 'Accounting Assignment', 'questions'],
      [102, 'Biology Assignment', 'questions'],
      [103, 'Chemistry Assignment', 'questions'],
      [104, 'Economics Assignment', 'questions'],
      [105, 'Engineering Assignment', 'questions'],
      [106, 'Excel Assignment', 'questions'],
      [108, 'Geography Assignment', 'questions'],
      [109, 'Math Assignment', 'questions'],
      [110, 'Physics Assignment', 'questions'],
      [111, 'Statistics Assignment', 'questions'],
      [112, 'Programming', 'tasks'],
    ],
  ],
  ['Other', false, [[17, 'Other']]],
];

export const typeGroups: TypeGroup[] = GROUPS.map(([title, is_manual_price], index) => ({
  value: index + 1,
  title,
  is_manual_price,
}));

export const types: AssignmentType[] = GROUPS.flatMap(([type_group_title, , entries], index) =>
  entries.map(([value, title, quantity_type_key = 'pages']) => ({
    value,
    title,
    type_group_value: index + 1,
    type_group_title,
    quantity_type_key,
  })),
);
