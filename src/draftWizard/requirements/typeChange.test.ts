import type { Directory } from '@/core/records/directory';
import { typeChange } from './typeChange';

const types = [
  { value: 1, title: 'Essay', quantity_type_key: 'pages' },
  { value: 2, title: 'Report', quantity_type_key: 'pages' },
  { value: 3, title: 'Talk', quantity_type_key: 'slides_with_notes' },
  { value: 4, title: 'Thesis / Dissertation', quantity_type_key: 'pages' },
  { value: 17, title: 'Other', quantity_type_key: 'pages' },
] as Directory['types'];
const size = { quantity: 5, words_count: 300, space: 2 };
const noName = { category_other_description: null };

test.each([
  ['keeps the size', 1, 2, { ...noName }],
  [
    'has a unit of its own',
    3,
    1,
    { ...noName, quantity: 1, words_count: 275, space: 1, size_type: 'Pages' },
  ],
  ['allows fewer sources', 4, 1, { ...noName, number_of_sources: null }],
  ['has no name yet', 4, 17, { number_of_sources: null }],
])('a type that %s', (_what, former, product, along) => {
  const number_of_sources = former === 4 ? 40 : 4;
  const fields = { ...size, product: former, number_of_sources };
  expect(typeChange(product, fields, { types })).toEqual({ product, ...along });
});
