import type { Country } from '@/core/profile/countries';
import { removeDiacritics } from '@/ui/search/normalizeText';

const folded = (text: string) => removeDiacritics(text).toLowerCase();

/** The countries whose dial code or name holds the text; accents and capitals make no difference. */
export function searchCountries(countries: readonly Country[], text: string) {
  const wanted = folded(text);
  return countries.filter(
    ({ dialCode, name }) => dialCode.includes(wanted) || folded(name).includes(wanted),
  );
}
