import {
  newSize,
  savedSize,
  settle,
  type Size,
  type SizeRules,
  stepQuantity,
  stepWords,
  typeQuantity,
  typeWords,
  withSpace,
} from './sizeRules';

const spaces = [{ words_count: 275 }, { words_count: 550 }];
const pages: SizeRules = { spaces, isApart: false };
const notes: SizeRules = { spaces, isApart: true };
const size = (quantity: number, words: number, space: 1 | 2 = 1): Size => ({
  quantity,
  words,
  space,
});

test.each<[string, Size, Size]>([
  ['450 pages', typeQuantity(pages, newSize, '450'), size(400, 110_000)],
  ['no pages', typeQuantity(pages, size(3, 825), ''), size(1, 275)],
  ['a part of a page', typeQuantity(pages, size(3, 825), '0'), size(1, 275)],
  ['150,000 words', typeWords(pages, newSize, '150000'), size(400, 110_000)],
  ['single spaced words', typeWords(pages, size(1, 550, 2), '300000'), size(400, 220_000, 2)],
  ['300 words', typeWords(pages, newSize, '300'), size(1.0909, 300)],
  ['a nought', typeWords(pages, size(2, 550), '0'), size(2, 550)],
  ['letters', typeWords(pages, size(2, 550), '12a'), size(2, 550)],
  ['no words', typeWords(pages, size(2, 550), ''), size(1, 0)],
  ['one page less than 2', stepQuantity(pages, size(2, 550), -1), size(1, 275)],
  ['one page less than 1.5', stepQuantity(pages, size(1.5, 413), -1), size(1, 275)],
  ['one page more than 400', stepQuantity(pages, size(400, 110_000), 1), size(400, 110_000)],
  ['one page more than 399.6', stepQuantity(pages, size(399.6, 109_890), 1), size(400, 110_000)],
  ['words down to a page', stepWords(pages, size(1.02909, 283), -1), size(1, 275)],
  ['single spacing', withSpace(pages, size(2, 550), 2), size(2, 1100, 2)],
  ['less than a page, left', settle(pages, size(0.36363, 100)), size(1, 275)],
  ['slides beside their notes', typeQuantity(notes, size(3, 300), '10'), size(10, 300)],
  ['notes beside their slides', typeWords(notes, size(10, 275), '300'), size(10, 300)],
])('%s', (_change, changed, expected) => expect(changed).toEqual(expected));

test.each([
  ['a new form', pages, newSize, { quantity: 1, words_count: 275, space: 1 }],
  ['too few words', pages, size(0.72727, 200), { quantity: 1, words_count: 275, space: 1 }],
  [
    'too few on single spacing',
    pages,
    size(0.9, 500, 2),
    { quantity: 1, words_count: 550, space: 2 },
  ],
  ['a part of a page', pages, size(1.0909, 300), { quantity: 1.0909, words_count: 300, space: 1 }],
  ['slides with short notes', notes, size(10, 100), { quantity: 10, words_count: 275, space: 1 }],
])('saves %s', (_name, rules, given, saved) => expect(savedSize(rules, given).size).toEqual(saved));
