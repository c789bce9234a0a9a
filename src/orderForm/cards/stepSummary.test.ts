import type { StepFlag } from '@/core/orders/draft/draftFields';
import type { Directory, QuantityTypeKey } from '@/core/records/directory';
import type { DraftFields } from '@/core/records/orderDraft';
import type { VasFeature } from '@/core/records/vasFeature';
import { stepSummary } from './stepSummary';

const vasList = [
  { id: 5, name: 'Abstract' },
  { id: 6, name: 'Sources' },
  { id: 7, name: 'Title page', is_benefit: true },
] as VasFeature[];
const directoryInfo = {
  styles: [{ value: 1, title: 'MLA' }],
  number_of_sources: ['Any', '1 source required', '12 sources required'].map((title, value) => ({
    value,
    title,
  })),
} as Partial<Directory>;
const size = { quantity: 2.75, words_count: 756, space: 1 };
const add = (feature_id: number, is_selected = true) => ({ feature_id, is_selected });

test.each<[StepFlag, DraftFields, { beside?: string; below?: string }, QuantityTypeKey | null]>([
  ['topic', { topic: 'Seventeen letters' }, { beside: 'Seventeen letters' }, null],
  ['topic', { topic: 'Eighteen letters..' }, { below: 'Eighteen letters..' }, null],
  ['topic', { topic: null }, {}, null],
  [
    'description',
    { description: '<p>Two <b>sides</b>.</p><ul><li>One' },
    { beside: 'Two sides. One' },
    null,
  ],
  ['deadline', { deadline: '2030-05-06T17:05:00' }, { beside: 'May 6, 5:05 PM' }, null],
  ['is_private', { is_private: null }, { beside: 'Open order' }, null],
  ['is_private', { is_private: true }, { beside: 'Private order' }, null],
  ['promocode', { promocode: null }, { beside: '-' }, null],
  ['number_of_sources', { number_of_sources: 1 }, {}, null],
  ['number_of_sources', { number_of_sources: 2 }, { below: '12 sources required' }, null],
  ['number_of_sources', { number_of_sources: 0, style: 1 }, { below: 'Any | MLA' }, null],
  ['number_of_sources', { style: 1 }, { below: '- | MLA' }, null],
  [
    'new_vas_features',
    { new_vas_features: [add(6), add(5)] },
    { beside: 'Sources, Abstract' },
    null,
  ],
  ['new_vas_features', { new_vas_features: [add(5, false), add(9)] }, { beside: '-' }, null],
  ['new_vas_features', { new_vas_features: [add(7, false)] }, { beside: 'Title page' }, null],
  ['quantity', { ...size, size_type: 'Pages' }, { below: '2.7 pages (double spacing)' }, 'pages'],
  [
    'quantity',
    { ...size, size_type: 'Words', space: 2 },
    { below: '756 words (single spacing)' },
    'pages',
  ],
  ['quantity', size, { below: '2.7 slides / 756 words per slide' }, 'slides_with_notes'],
  ['quantity', size, { beside: '2.7 tasks' }, 'tasks'],
  ['quantity', size, {}, 'word_problems'],
  ['quantity', { ...size, words_count: 0 }, {}, 'pages'],
])('%s with %j reads %j', (flag, fields, summary, unit) => {
  expect(stepSummary(flag, fields, { directoryInfo, vasList, unit })).toEqual(summary);
});
