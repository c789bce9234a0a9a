import { phoneDigits, wholeNumber } from './phoneNumber';

test.each([
  '712345678',
  '0712 345 678',
  '+254712345678',
  '+254 (0) 712-345-678',
  '254712345678',
  '00254712345678',
])('%s goes out in the one form', (typed) => {
  expect(wholeNumber(typed, { dialCode: '254' })).toBe('+254712345678');
  expect(wholeNumber(typed, { dialCode: '+254' })).toBe('+254712345678');
  // As a field keeps it.
  expect(wholeNumber(phoneDigits(`${typed} ext`), { dialCode: '254' })).toBe('+254712345678');
});

test.each([
  ['+1', '(201) 555-0123', '+12015550123'],
  ['+1', '1 201-555-0123', '+12015550123'],
  ['+1876', '1 876 555 0123', '+18765550123'],
  ['+1876', '876 555 0123', '+18765550123'],
  ['+1876', '555 0123', '+18765550123'],
])('after %s, %s has one 1 and one area code', (dialCode, typed, whole) => {
  expect(wholeNumber(typed, { dialCode })).toBe(whole);
});

test.each([
  ['a dial code of its own', '254', '+255 712 345 678', '+255712345678'],
  ['a 0 that belongs to it', '+39', '06 6982 1234', '+390669821234'],
  ['an area code that looks like the dial code', '+55', '55 99123 4567', '+5555991234567'],
])('a number keeps %s', (_, dialCode, typed, whole) => {
  expect(wholeNumber(typed, { dialCode })).toBe(whole);
});
