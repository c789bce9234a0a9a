import { scaled } from './txtStyle';

test.each([
  [0.85, 11.9],
  [1, 14],
  [1.1, 15.4],
  [1.3, 16],
  [3, 16],
])('a system text size of %s draws 14 points at %s', (fontScale, size) => {
  expect(scaled(14, fontScale)).toBeCloseTo(size);
});
