import { holdsAllPages } from './holdsAllPages';

test.each([
  [2_000_400_000, false, false],
  [2_000_600_000, false, true],
  [null, false, false],
  [null, true, true],
])('a phone with %s bytes, an iPhone or not (%s), keeps its lists: %s', (memory, isApple, all) => {
  expect(holdsAllPages(memory, isApple)).toBe(all);
});
