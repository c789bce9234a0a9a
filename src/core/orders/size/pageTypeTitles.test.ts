import { types } from '../../../../backend/directory/assignmentTypes';
import { pageTypeTitles } from './pageTypeTitles';

const named = (title: string) => types.find((type) => type.title === title)!;
const slides = named('PowerPoint Presentation');
const notes = { ...slides, value: 9001, title: 'PowerPoint Presentation with speaker notes' };
const essay = named('Essay (Any Type)');
const constants = { directoryValue: { types: [...types, notes] } };

test.each<[Parameters<typeof pageTypeTitles>[1], boolean, string]>([
  [{ quantity: 0, product: 1 }, false, ''],
  [{ quantity: 1, words_count: 275 }, true, '1 page / 275 words'],
  [{ quantity: 2, product: slides.value, words_count: 5 }, true, '2 slides'],
  [{ quantity: { value: 1.25 }, product: slides }, false, '1.2 slides'],
  [{ quantity: 3, product: notes, words_count: 50 }, false, '3 slides / 50 words'],
  [{ quantity: 64.1, product: essay, words_count: 9 }, false, '64.1 pages / 9 words'],
  [
    { quantity: 3, product: String(essay.value), space: 1, words_count: { value: 825 } },
    true,
    '3 pages / 825 words (Double spacing)',
  ],
  [
    { quantity: 1, product: 9999, space: 2, words_count: 550 },
    true,
    '1 page / 550 words (Single spacing)',
  ],
])('%j, with spacing %s: %s', (order, withSpacing, text) => {
  expect(pageTypeTitles(constants, order, withSpacing)).toBe(text);
});
