const LONGEST_NATIONAL_NUMBER = 10;

/** A number that was typed with its dial code needs none before it. */
export const hasDialCode = (typed: string) => typed.trimStart().startsWith('+');

/** The one form of a phone number in payout accounts: the dial code and the number, digits only. */
export function wholeNumber(dialCode: string, typed: string) {
  const digits = typed.replace('(0)', '').replace(/\D/g, '');
  if (hasDialCode(typed)) return digits;
  const number = digits.replace(/^0+/, '');
  const isWhole = number.length > LONGEST_NATIONAL_NUMBER && number.startsWith(dialCode);
  return isWhole ? number : dialCode + number;
}
