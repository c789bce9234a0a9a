import { fitExpiry } from './expiry';

test.each([
  ['1129', '11/29'],
  ['1/', '01/'],
  ['1/29', '01/29'],
  ['01/2029', '01/29'],
  ['12/20', '12/20'],
  ['12/291', '12/29'],
])('the date of a card: %s is read as %s', (typed, shown) => {
  expect(fitExpiry(typed)).toBe(shown);
});
