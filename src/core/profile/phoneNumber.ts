import type { CountryEntry } from './countries';
import { Profile } from '.';

const LONGEST_NATIONAL_NUMBER = 11;

/** With the area code, and without the 1 that some people write before it. */
const AMERICAN_NUMBER = 10;

/** Italy, Ivory Coast, the Congo and San Marino: the 0 is dialed from abroad, too. */
const DIAL_CODES_WITH_ZERO = ['39', '225', '242', '378'];

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Keeps what belongs to a number, typed or filled in: digits, and a plus before them. */
export const phoneDigits = (typed: string) =>
  typed
    .replace('(0)', '')
    .trim()
    .replace(/(?!^\+)\D/g, '');

/** Whether a number was typed with its dial code, so that none is put before it. */
export const hasDialCode = (typed: string) => /^\s*(\+|00)/.test(typed);

/** The one form of a phone number, "+254712345678", however it was typed or filled in. */
export function wholeNumber(typed: string, country?: Pick<CountryEntry, 'dialCode'>) {
  const digits = digitsOf(typed.replace('(0)', ''));
  if (hasDialCode(typed)) return `+${digits.replace(/^00/, '')}`;
  const code = digitsOf(country?.dialCode ?? '');
  if (!code) return digits;
  const isAmerican = code.startsWith('1');
  // Some dial codes, such as +1876, contain the area code, too.
  if (isAmerican && digits.length === AMERICAN_NUMBER) return `+1${digits}`;
  const longest = isAmerican ? AMERICAN_NUMBER : LONGEST_NATIONAL_NUMBER;
  if (digits.length > longest && digits.startsWith(code)) return `+${digits}`;
  return `+${code}${DIAL_CODES_WITH_ZERO.includes(code) ? digits : digits.replace(/^0/, '')}`;
}

/** The user's country, or the given one when it is unknown. */
export function ownCountry(unknown: string, withPlus = true) {
  const code = (Profile.currentUserBlock?.country || unknown).toLowerCase();
  return Profile.getCountries(withPlus).find(({ iso2 }) => iso2 === code);
}
