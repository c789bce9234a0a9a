import {
  changesOf,
  chosenFields,
  fieldsOf,
  isPriceable,
  newsOf,
  type StepFlag,
} from '@/core/orders/draft/draftFields';
import type { Directory } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { DraftFields } from '@/core/records/orderDraft';
import { directory as served } from '../../../backend/directory/seedDirectory';
import { buildSteps, firstUnfilled, type Place } from './buildSteps';
import { openStepOf, progressOf } from './stepFlow';
import { createGroupsWithRecentSubjects } from './subjectGroups';

const sources = [0, 1, 2].map((value) => ({ value, title: `${value} sources` }));
const directory: Directory = { ...served, quantity: [], number_of_sources: sources };

type Saved = [StepFlag, DraftFields];
const saves: Saved[] = [
  ['product', { product: 1 }],
  ['service', { service: 2 }],
  ['level', { level: 4 }],
  ['language', { language: 1 }],
  ['quantity', { quantity: 2, words_count: 550, space: 1, size_type: 'Pages' }],
  ['deadline', { deadline: '2030-01-02T03:04:05.000Z', for_final_date: null }],
  ['new_vas_features', { new_vas_features: [] }],
  ['topic', { topic: 'Sleep' }],
  ['subject', { subject: 'Art' }],
  ['description', { description: 'Write.' }],
  ['number_of_sources', { number_of_sources: 0, style: null }],
  ['is_private', { is_private: 0 }],
];

const stepsOf = (fields: DraftFields, place?: Place) =>
  buildSteps(fields, true, { asked: firstUnfilled(fields, true), ...place });

/** The steps after the first saves. */
function after(saved: Saved[], place?: Place) {
  const fields = Object.assign({}, ...saved.map(([, values]) => values)) as DraftFields;
  return { steps: stepsOf(fields, place), fields };
}

it('leads from step to step and gives the values as the server takes them', () => {
  expect(progressOf(after([]).steps)).toEqual({ limit: 0, isComplete: false, progress: 9 });
  const ready: StepFlag[] = [];
  saves.forEach(([flag], at) => {
    expect(openStepOf(after(saves.slice(0, at)).steps)?.flag).toBe(flag);
    const { steps, fields } = after(saves.slice(0, at + 1));
    if (isPriceable(fields)) ready.push(flag);
    const { limit, progress } = progressOf(steps);
    if (at < saves.length - 1) expect([limit, progress]).toEqual([at + 1, (at + 2) * 9]);
  });
  expect(ready[0]).toBe('deadline');
  const { steps, fields } = after(saves);
  expect(openStepOf(steps)).toBeUndefined();
  expect(progressOf(steps)).toMatchObject({ limit: 13, isComplete: true });
  const { style, for_final_date, ...chosen } = fields;
  expect(chosenFields(fields)).toEqual(chosen);
});

it('opens a step that was pressed in place of the one that is asked for', () => {
  const { steps } = after(saves.slice(0, 4), { reopened: 'service' });
  expect(steps.filter(({ isOpen }) => isOpen).map(({ flag }) => flag)).toEqual(['service']);
  expect(progressOf(steps)).toMatchObject({ limit: 4, progress: 18 });
});

const draft = {
  id: 7,
  product: 1,
  service: 1,
  level: 4,
  language: 1,
  quantity: 3,
  words_count: 825,
  space: 1,
  deadline: '2030-01-02T03:04:05Z',
  topic: 'Sleep',
  subject: 'Art',
  description: 'Write.',
  number_of_sources: 0,
  style: null,
  is_private: false,
  vas_features: [{ id: 5 }, { id: 6 }],
} as Order;
const vasList = [6, 8].map((id) => {
  return { id, name: '', description: '', is_benefit: false, default_value: 1 };
});

it.each<[Partial<Order>, StepFlag[]]>([
  [{}, []],
  [{ is_private: true, vas_features: [] }, []],
  [{ topic: null, description: '' }, ['topic', 'description']],
  [{ subject: 'My own', number_of_sources: null }, ['number_of_sources']],
  [{ subject: null }, ['subject']],
  [{ deadline: '2020-01-02T03:04:05Z' }, ['deadline']],
  [{ product: 9999 }, ['product']],
  [{ product: 17 }, ['product']],
  [{ product: 17, category_other_description: 'Lab notes' }, []],
])('goes on with a draft with %j at %j', (fields, missing) => {
  const steps = stepsOf(fieldsOf({ ...draft, ...fields }, { directory, vasList }));
  expect(steps.filter(({ isDone }) => !isDone).map(({ flag }) => flag)).toEqual(missing);
  expect(openStepOf(steps)?.flag).toBe(missing[0]);
});

it('gives a draft back as it came, with a choice for each add-on of the catalogue', () => {
  // The server names the subject twice.
  const fields = fieldsOf({ ...draft, category: 77 }, { directory, vasList });
  const { id, style, vas_features, ...same } = draft;
  const new_vas_features = [
    { feature_id: 6, is_selected: true },
    { feature_id: 8, is_selected: false },
  ];
  expect(chosenFields(fields)).toEqual({ ...same, new_vas_features });
});

it('tells the server what was taken out', () => {
  const fields = { topic: 'Sleep', description: '', promocode: null, is_private: 0 } as const;
  expect(changesOf(fields)).toEqual(fields);
});

it('what the server itself chooses for a new draft is no news, what another phone has chosen is', () => {
  const shown = { ...chosenFields(draft as DraftFields), is_private: undefined, style: null };
  const made = { ...draft, vas_features: [{ id: 7, is_benefit: true }] } as Order;
  const known = { directory, vasList };
  expect(newsOf(made, shown, known)).toEqual({});
  const changed = { ...made, is_private: true, topic: null, vas_features: [{ id: 6 }] } as Order;
  expect(newsOf(changed, shown, known)).toEqual({
    is_private: true,
    topic: undefined,
    new_vas_features: [
      { feature_id: 6, is_selected: true },
      { feature_id: 8, is_selected: false },
    ],
  });
});

it('lists a recent subject before the groups only', () => {
  const subject = (value: number, subject_group_title: string, recent = false) => ({
    value,
    title: '',
    subject_group_title,
    recent,
  });
  const groups = createGroupsWithRecentSubjects([
    subject(1, 'arts'),
    subject(2, 'Zoology'),
    subject(3, 'arts', true),
    subject(4, ''),
  ]);
  expect(
    groups.map(({ value, title, subjects }) => [value, title, subjects.map((s) => s.value)]),
  ).toEqual([
    [1, 'My recent subjects', [3]],
    [2, 'Zoology', [2]],
    [3, 'arts', [1]],
  ]);
});
