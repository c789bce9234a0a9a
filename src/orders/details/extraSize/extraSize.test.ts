import { isSameSize } from '@/core/orders/size/isSameSize';
import { addedText, addedTo, presentSize, steppedSize } from './extraSize';

const order = { quantity: 10, words_count: 2750, space: 1, size_type: 'Pages' as const };

test('a held button adds ten a second, a hundred after three seconds, and stops at 400', () => {
  const sizes = [steppedSize(10, 10, 1)];
  for (let repeats = 1; repeats <= 80; repeats += 1) {
    sizes.push(steppedSize(sizes.at(-1) as number, 10, 1, repeats));
  }
  expect([sizes[0], sizes[30], sizes[31], sizes[32], sizes[80]]).toEqual([11, 41, 51, 61, 400]);
});

test('nothing goes below the size of the order', () => {
  expect(steppedSize(10.5, 10, -1)).toBe(10);
  expect(steppedSize(3.3, 2.3, -1)).toBe(2.3);
});

// The server may have rounded the size, or cut it.
test.each([2.1, 2.2])('an order of 600 words, or %s pages, starts from its words', (quantity) => {
  const words = { quantity, words_count: 600, space: 1, size_type: 'Words' as const };
  const start = presentSize(words, 'pages', 275);
  expect(start).toBe(2.18181);
  expect(isSameSize(start, words.quantity)).toBe(true);
  const larger = steppedSize(start, words.quantity, 1);
  expect(addedText(words, 'pages', larger, 275)).toBe('275 words');
});

test('slides keep the words of their notes', () => {
  const slides = { quantity: 10, words_count: 300, space: 1, size_type: null };
  expect(presentSize(slides, 'slides_with_notes', 275)).toBe(10);
  expect(addedText(slides, 'slides_with_notes', 12, 275)).toBe('2 slides / 300 words per slide');
});

test('what is added is what is asked for', () => {
  expect(addedTo({ ...order, quantity: 1.1 }, 2.3)).toBe(1.2);
  expect(addedText(order, 'pages', 13, 275)).toBe('3 pages');
  expect(addedText({ ...order, size_type: null }, 'questions', 11, 275)).toBe('1 questions');
});
