import { amountReader, readAmount } from './amount';

test.each([
  ['$1,234.50', '1234.50'],
  ['1,234', '1234'],
  ['1,234,567', '1234567'],
  ['1.234,56', '1234.56'],
  ['1.500,00', '1500.00'],
  ['1 500', '1500'],
  ['1\u202f500,5 USD', '1500.5'],
  ['12.', '12.'],
  ['0,5', '0.5'],
  ['.5', '0.5'],
  // One and a half, or fifteen hundred?
  ['1.500', ''],
  ['12.345', ''],
  ['Order 55: 20', ''],
  ['5.00 - 10.00', ''],
  ['abc', ''],
])('pasted %s is %j', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
  expect(readAmount(text, '7')).toBe(amount || '7');
});

test.each([
  ['99.99', '99.99.', '99.99'],
  ['99.99', '9.9.99', '99.99'],
  ['99', '99,', '99.'],
  ['12.5', '12.567', '12.56'],
  ['1500', '1.500', '1500'],
  ['15.00', '1500', '1500'],
  ['1', '', ''],
])('%s changed into %s shows %s', (before, text, amount) => {
  expect(readAmount(text, before)).toBe(amount);
});

test.each([
  ['1,234.56', '1234.56'],
  ['1234,56', '1234.56'],
  ['12,5', '12.5'],
  ['1.000,00', '1000.00'],
  ['1.000.000,5', '1000000.5'],
  // More than a field takes.
  ['1,000,000,000', '1000000.00'],
  // The third decimal of a price, not thousands.
  ['1.239', '1.23'],
])('%s typed digit by digit is %s', (typed, amount) => {
  const read = amountReader();
  const shown = [...typed].reduce((before, key) => read(before + key, before), '');
  expect(shown).toBe(amount);
});
