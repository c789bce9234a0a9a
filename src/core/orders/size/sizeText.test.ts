import type { QuantityTypeKey } from '../../records/directory';
import { spacedSizeText } from './sizeText';

const size = { quantity: 2.55, words_count: 600, space: 1, size_type: null };

test.each<[QuantityTypeKey | undefined, Partial<typeof size> | { size_type: 'Pages' }, string]>([
  ['pages', { size_type: 'Pages' }, '2.5 pages (Double spacing)'],
  ['pages', { space: 2 }, '600 words (Single spacing)'],
  ['slides_with_notes', { quantity: 3 }, '3 slides / 600 words per slide'],
  ['tasks', { quantity: 3 }, '3 tasks'],
  [undefined, {}, ''],
])('%s', (unit, changes, text) => expect(spacedSizeText({ ...size, ...changes }, unit)).toBe(text));
