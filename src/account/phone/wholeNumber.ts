const PUNCTUATION = /[\s()-]/g;

/** The number as the server takes it; the phone's own autofill brings the dial code along. */
export function wholeNumber(dialCode: string, typed: string) {
  const number = typed.replace(PUNCTUATION, '');
  return number.startsWith('+') ? number : dialCode + number;
}
