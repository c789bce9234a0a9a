import type { Spacing } from '../../records/directory';
import type { DraftFields } from '../../records/orderDraft';

/** Double and single line spacing. */
export type Space = 1 | 2;

export interface Size {
  /** In the unit of the assignment type; may carry a fraction. */
  quantity: number;
  words: number;
  space: Space;
}

/** How pages and words of a size depend on each other. */
export interface SizeRules {
  spaces: Partial<Spacing>[];
  /** The words are those of each slide's notes: they do not follow from the number of slides. */
  isApart: boolean;
}

export const LARGEST = 400;
const LARGEST_WORDS = { 1: 110_000, 2: 220_000 };
/** One page; the server takes no less. */
const LEAST_WORDS = { 1: 275, 2: 550 };
const SNAP_WORDS = 10;

export const newSize: Size = { quantity: 1, words: LEAST_WORDS[1], space: 1 };

/** The size that an order has already, or a new one. */
export function startingSize({ quantity, words_count, space }: DraftFields): Size {
  if (!quantity || quantity < 1) return newSize;
  return { quantity, words: words_count || newSize.words, space: space === 2 ? 2 : 1 };
}

const cut = (size: number, decimals: number) =>
  Math.floor(Number((size * 10 ** decimals).toFixed(4))) / 10 ** decimals;

export const wordsOfPage = ({ spaces }: SizeRules, space: Space) =>
  spaces[space - 1]?.words_count || LEAST_WORDS[space];

function withQuantity(rules: SizeRules, size: Size, quantity: number): Size {
  const next = { ...size, quantity };
  if (rules.isApart) return next;
  return { ...next, words: Math.round((quantity || 1) * wordsOfPage(rules, size.space)) };
}

function withWords(rules: SizeRules, size: Size, words: number): Size {
  const next = { ...size, words };
  if (rules.isApart) return next;
  return { ...next, quantity: words ? cut(words / wordsOfPage(rules, size.space), 5) : 1 };
}

export const withSpace = (rules: SizeRules, size: Size, space: Space) =>
  withQuantity(rules, { ...size, space }, size.quantity);

/** Takes a typed quantity, kept between one and the largest size. */
export function typeQuantity(rules: SizeRules, size: Size, text: string) {
  const typed = Math.min(LARGEST, Number(text));
  return withQuantity(rules, size, typed >= 1 ? typed : 1);
}

export function typeWords(rules: SizeRules, size: Size, text: string) {
  const largest = LARGEST_WORDS[size.space];
  const capped = Number(text) > largest ? String(largest) : text;
  const isTaken = capped === '' || (capped !== '0' && /^-?\d+(\.\d*)?$/.test(capped));
  return isTaken ? withWords(rules, size, Number(capped)) : size;
}

/** Leaving a field brings the size back between its limits. */
export function settle(rules: SizeRules, size: Size) {
  const settled = Math.min(LARGEST, Math.max(1, size.quantity));
  return settled === size.quantity ? size : withQuantity(rules, size, settled);
}

export function stepQuantity(rules: SizeRules, size: Size, by: 1 | -1) {
  const { quantity } = size;
  if (by > 0) {
    return quantity >= LARGEST ? size : withQuantity(rules, size, Math.min(LARGEST, quantity + 1));
  }
  const next = quantity - 1;
  return withQuantity(rules, size, next > 1 ? Number(next.toFixed(4)) : 1);
}

export function stepWords(rules: SizeRules, size: Size, by: 1 | -1) {
  const { words, quantity, space } = size;
  if (by > 0) {
    const isFull = rules.isApart ? words >= LARGEST_WORDS[space] : quantity >= LARGEST;
    return isFull ? size : withWords(rules, size, words + 1);
  }
  const page = wordsOfPage(rules, space);
  return withWords(rules, size, words - SNAP_WORDS <= page ? page : words - 1);
}

/** The size as the order takes it; less than a page of words counts as one. */
export function savedSize({ isApart }: SizeRules, { quantity, words, space }: Size) {
  const least = LEAST_WORDS[space];
  const isTooShort = words < least;
  return {
    isTooShort,
    size: {
      quantity: isTooShort && !isApart ? 1 : quantity,
      words_count: isTooShort ? least : words,
      space,
    },
  };
}
