import { allCountries } from 'country-telephone-data';

export interface CountryEntry {
  /** The English name, some with the country's own name in parentheses. */
  name: string;
  /** Two lower-case letters. */
  iso2: string;
  dialCode: string;
  priority: number;
  format?: string;
}

/** Countries that were renamed since the list of dial codes was made. */
const NAMES = new Map([
  ['cv', 'Cabo Verde (Kabu Verdi)'],
  ['cz', 'Czechia (Česko)'],
  ['mk', 'North Macedonia (Северна Македонија)'],
  ['sz', 'Eswatini (Swaziland)'],
  ['tr', 'Türkiye (Turkey)'],
]);

let sorted: readonly Readonly<CountryEntry>[] | undefined;

/** Sorted by name, at the first use only: that takes a while, and no first screen shows them. */
function countries() {
  sorted ??= sortedCountries();
  return sorted;
}

function sortedCountries() {
  // `localeCompare` would make a new collator for each pair.
  const { compare } = new Intl.Collator('en');
  return allCountries
    .map((country) => ({ ...country, name: NAMES.get(country.iso2) ?? country.name }))
    .sort((one, other) => compare(one.name, other.name));
}

/** The countries of the phone inputs, with "+" before their dial codes unless told otherwise. */
export function getCountries(withPlus = true): CountryEntry[] {
  return countries().map((country) => ({
    ...country,
    dialCode:
      withPlus && !country.dialCode.includes('+') ? `+${country.dialCode}` : country.dialCode,
  }));
}

export function getCountry(code: string) {
  return countries().find((country) => country.iso2 === code);
}
