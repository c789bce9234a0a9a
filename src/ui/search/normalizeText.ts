import { foldedLetters } from './foldedLetters';

const BEYOND_ASCII = /[^\0-\x7f]/g;
const COMBINING_MARKS = /[\u0300-\u036f]+$/;
const CIRCLED_A = 0x24b6;
const FULL_WIDTH_A = 0xff21;
const FULL_WIDTH_SMALL_A = 0xff41;

const alphabet = (first: string) =>
  Array.from({ length: 26 }, (_, index) => String.fromCharCode(first.charCodeAt(0) + index));

const capitals = alphabet('A');
const smalls = alphabet('a');

const baseOf = new Map<string, string>([
  ...Object.entries(foldedLetters).flatMap(([base, letters]) =>
    letters.split('').map((letter) => [letter, base] as const),
  ),
  ...[...capitals, ...smalls].map(
    (base, index) => [String.fromCharCode(CIRCLED_A + index), base] as const,
  ),
  ...capitals.map((base, index) => [String.fromCharCode(FULL_WIDTH_A + index), base] as const),
  ...smalls.map((base, index) => [String.fromCharCode(FULL_WIDTH_SMALL_A + index), base] as const),
]);

function baseLetter(letter: string) {
  const known = baseOf.get(letter);
  if (known !== undefined) return known;
  const plain = letter.normalize('NFD').replace(COMBINING_MARKS, '');
  const base = /^[A-Za-z]$/.test(plain) ? plain : letter;
  baseOf.set(letter, base);
  return base;
}

/** Writes accented, joined, circled and full-width Latin letters as plain ones. */
export function removeDiacritics(text: string) {
  return text.replace(BEYOND_ASCII, baseLetter);
}

/** A text as searches compare it: small plain letters, digits and white space. */
export function normalizeText(text?: string, trim = true) {
  const folded = removeDiacritics(text ?? '');
  return (trim ? folded.trim() : folded)
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^\w\s]/g, '');
}
