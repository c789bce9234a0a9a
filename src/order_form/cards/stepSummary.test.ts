import { FormControl } from '@/ui/forms/formControl';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { OrderFormStep, SavedValues, StepFlag } from '../model/orderFormStep';
import { stepSummary } from './stepSummary';

function step(flag: StepFlag, values: SavedValues): OrderFormStep {
  const vasList = [{ id: 5, name: 'Abstract' }, { id: 6, name: 'Sources' }];
  const controls = Object.entries(values).map(([name, value]) => [name, FormControl.control(value)]);
  return { flag, vasList, ...Object.fromEntries(controls) };
}

const sources = (title: string) => ({ number_of_sources: { value: 1, title } });
const size = { quantity: 2.75, words_count: 756, space: 1 };
const style = { value: 1, title: 'MLA' };
const add = (feature_id: number, is_selected = true) => ({ feature_id, is_selected });

test.each<[StepFlag, SavedValues, { beside?: string; below?: string }, QuantityTypeKey | null]>([
  ['topic', { topic: 'Seventeen letters' }, { beside: 'Seventeen letters' }, null],
  ['topic', { topic: 'Eighteen letters..' }, { below: 'Eighteen letters..' }, null],
  ['topic', { topic: null }, {}, null],
  ['deadline', { deadline: new Date(2030, 4, 6, 17, 5) }, { beside: 'May 6, 5:05 PM' }, null],
  ['is_private', { is_private: null }, { beside: 'Open order' }, null],
  ['is_private', { is_private: true }, { beside: 'Private order' }, null],
  ['promocode', { promocode: null }, { beside: '-' }, null],
  ['number_of_sources', sources('1 source required'), {}, null],
  ['number_of_sources', sources('12 sources required'), { below: '12 sources required' }, null],
  ['number_of_sources', { ...sources('Any'), style }, { below: 'Any | MLA' }, null],
  ['number_of_sources', { style }, { below: '- | MLA' }, null],
  ['new_vas_features', { new_vas_features: [add(6), add(5)] }, { beside: 'Sources, Abstract' }, null],
  ['new_vas_features', { new_vas_features: [add(5, false), add(9)] }, { beside: '-' }, null],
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
])('%s with %j reads %j', (flag, values, summary, unit) => {
  expect(stepSummary(step(flag, values), unit)).toEqual(summary);
});
