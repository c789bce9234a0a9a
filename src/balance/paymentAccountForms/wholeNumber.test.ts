import { wholeNumber } from './wholeNumber';

test.each([
  '712345678',
  '0712 345 678',
  '+254712345678',
  '+254 (0) 712-345-678',
  '254712345678',
  '00254712345678',
])('%s goes out in the one form', (typed) => {
  expect(wholeNumber('254', typed)).toBe('254712345678');
});

test('a number with a dial code of its own keeps it', () => {
  expect(wholeNumber('254', '+255 712 345 678')).toBe('255712345678');
});
