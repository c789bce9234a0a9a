import { fitMask } from './mask';

const CARD = '[9999] [9999] [9999] [9999]';

test.each([
  ['42424', CARD, '4242 4'],
  ['4242 ', CARD, '4242 '],
  ['4242-4242-4242-42429', CARD, '4242 4242 4242 4242'],
  // A wrong digit was taken out, and the last one typed.
  ['424 2424 2424 24242', CARD, '4242 4242 4242 4242'],
  // American Express prints its digits in other groups.
  ['3782 822463 10005', CARD, '3782 8224 6310 005'],
  ['1227', '[99]/[99]', '12/27'],
])('%s in %s becomes %s', (typed, mask, shown) => {
  expect(fitMask(typed, mask)).toBe(shown);
});
