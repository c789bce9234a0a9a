import type { CountryEntry } from '@/core/profile/countries';
import { searchable } from '@/ui/search/searchable';

/** The countries whose dial code or name holds the text; accents and capitals make no difference. */
export function searchCountries(countries: readonly CountryEntry[], text: string) {
  const wanted = searchable(text);
  return countries.filter(
    ({ dialCode, name }) => dialCode.includes(wanted) || searchable(name).includes(wanted),
  );
}
