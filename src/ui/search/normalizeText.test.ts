import { normalizeText, removeDiacritics } from './normalizeText';

test.each([
  ['Crème Brûlée!', 'creme brulee'],
  ['ÆSIR', 'aesir'],
  ['Straße', 'strase'],
  ['ⓐｂc ⓏＺｚ', 'abc zzz'],
  ['  Ǆep  ', 'dzep'],
  ['ŁÓDŹ, Smørrebrød', 'lodz smorrebrod'],
  ['Việt Nam', 'viet nam'],
  ['e\u0301te\u0301', 'ete'],
  ['İstanbul', 'istanbul'],
  ['C++ & C#', 'c  c'],
  ['Order_12\u00a0ü', 'order_12\u00a0u'],
  ['Привет мир', ' '],
  ['😀', ''],
  [undefined, ''],
])('%j is searched as %j', (text, folded) => {
  expect(normalizeText(text)).toBe(folded);
});

test('blanks at the ends and the case of joined letters can be kept', () => {
  expect(normalizeText('  Ǆep  ', false)).toBe('  dzep  ');
  expect(removeDiacritics('ǅ Ǳ ŉ ſ œ Ж!')).toBe('Dz DZ n l oe Ж!');
});
