import { LARGEST } from '@/core/orders/size/sizeRules';
import { sizeText } from '@/core/orders/size/sizeText';
import type { QuantityTypeKey, Spacing } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { REPEAT_MS } from '@/ui/size/useHeldSteps';

export type Sized = Pick<Order, 'quantity' | 'words_count' | 'space' | 'size_type'>;

const PAGE_WORDS = 275;
/** Sizes are worked out with this many decimals. */
const DECIMALS = 5;

const FAST_AFTER_MS = 3000;
const FAST_STEP = 10;

/** The number of words on one page of the order. */
export function pageWordsOf(spaces: readonly Partial<Spacing>[] = [], { quantity, space }: Sized) {
  const isDouble = quantity < 1 || (space || 1) === 1;
  return spaces[isDouble ? 0 : 1]?.words_count || PAGE_WORDS;
}

/** The size that the order has. If it was given in words, the pages are worked out from them. */
export function presentSize(order: Sized, unit: QuantityTypeKey | undefined, pageWords: number) {
  if (unit !== 'pages' || order.size_type === 'Pages' || order.quantity < 1) return order.quantity;
  const pages = (order.words_count || PAGE_WORDS) / pageWords;
  return Math.floor(Number((pages * 10 ** DECIMALS).toFixed(4))) / 10 ** DECIMALS;
}

/**
 * The size after one more step of the plus or minus button. `repeats` counts the steps since it was
 * pressed: a button that is held for long takes larger steps.
 */
export function steppedSize(size: number, least: number, by: 1 | -1, repeats = 0) {
  const step = repeats * REPEAT_MS > FAST_AFTER_MS ? FAST_STEP : 1;
  const next = Number((size + by * step).toFixed(DECIMALS));
  return Math.min(LARGEST, Math.max(least, next));
}

/** What is bought on top of the size of the order. */
export const addedTo = (order: Pick<Sized, 'quantity'>, size: number) =>
  Number((size - order.quantity).toFixed(DECIMALS));

/** The added size in words, such as "2 pages". */
export function addedText(
  order: Sized,
  unit: QuantityTypeKey | undefined,
  size: number,
  pageWords: number,
) {
  const isInWords = unit === 'pages' && order.size_type !== 'Pages';
  // More slides don't change the length of each slide's notes.
  const words_count = isInWords
    ? Math.round(size * pageWords) - order.words_count
    : order.words_count;
  return sizeText({ ...order, quantity: addedTo(order, size), words_count }, unit);
}
