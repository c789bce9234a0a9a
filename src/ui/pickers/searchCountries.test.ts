import { getCountries } from '@/core/profile/countries';
import { searchCountries } from './searchCountries';

const found = (text: string, countries = getCountries()) =>
  searchCountries(countries, text).map(({ iso2 }) => iso2);

test.each([
  ['44', ['gb', 'bm']],
  ['+44', ['gb']],
  ['united k', ['gb']],
  ['COTE D', ['ci']],
  ['åland', ['ax']],
  ['Беларусь', ['by']],
])('"%s" finds its countries', (text, codes) => {
  expect(found(text)).toEqual(expect.arrayContaining(codes));
});

test('a search tells countries apart', () => {
  expect(found('+44')).not.toContain('bm');
  expect(found('+44', getCountries(false))).toEqual([]);
  expect(found('')).toHaveLength(getCountries().length);
});
