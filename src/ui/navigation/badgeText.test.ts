import { badgeText } from './badgeText';

test.each([
  [1000, '99+'],
  [100, '99+'],
  [99, 99],
  [1, 1],
  [0, undefined],
  [-1, undefined],
  [NaN, undefined],
  [undefined, undefined],
])('a count of %s shows %s', (count, text) => {
  expect(badgeText(count)).toBe(text);
});
