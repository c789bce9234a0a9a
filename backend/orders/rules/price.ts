import type { AssignmentType, QuantityTypeKey } from '@/core/records/directory';
import { addOns } from '../../directory/addOns';
import { types } from '../../directory/assignmentTypes';
import type { Paper, PaperPrice } from '../../records/order';

const HOUR_MS = 3_600_000;
const LEAST_PRICE = 500;

/** Cents for a page with double spacing, by academic level. */
const PAGE: Record<number, number> = { 1: 1000, 4: 1200, 2: 1400, 5: 1800, 3: 2200 };
/** Services that begin with somebody else's text cost less. */
const SERVICE: Record<number, number> = { 1: 1, 2: 0.7, 3: 0.5, 4: 0.35, 5: 1.1, 6: 1.2 };
/** The price of each unit, compared with that of a page. */
const UNIT: Record<QuantityTypeKey, number> = {
  pages: 1,
  slides: 0.5,
  slides_with_notes: 0.8,
  questions: 0.4,
  tasks: 1.6,
  problems: 0.6,
  word_problems: 0.6,
};
/**
 * With less than this number of hours until the deadline, the price is multiplied by this factor.
 */
const URGENCY: [hours: number, factor: number][] = [
  [6, 2],
  [12, 1.7],
  [24, 1.5],
  [48, 1.3],
  [120, 1.15],
  [Infinity, 1],
];

export type Size = Pick<Paper, 'product' | 'level' | 'service' | 'quantity' | 'space'>;

export const typeOf = ({ product }: Pick<Paper, 'product'>): AssignmentType | undefined =>
  types.find(({ value }) => value === product);

/** In cents. The price depends on the time between `from` and `deadline`. */
export function workPrice(size: Size, deadline: string, from: number): number {
  const unit = typeOf(size)?.quantity_type_key ?? 'pages';
  const hours = (Date.parse(deadline) - from) / HOUR_MS;
  const urgency = URGENCY.find(([most]) => hours < most)?.[1] ?? 1;
  const spacing = unit === 'pages' && size.space !== 1 ? 2 : 1;
  const factor = UNIT[unit] * spacing * (SERVICE[size.service] ?? 1) * urgency;
  return Math.round((PAGE[size.level] ?? 1400) * factor * size.quantity);
}

export function paperPrice(paper: Paper, discount = 0, from = Date.now()): PaperPrice {
  const full = Math.max(LEAST_PRICE, workPrice(paper, paper.deadline, from));
  return {
    order_price: Math.round((full * (100 - discount)) / 100),
    discount,
    vas_features: addOns
      .filter(({ id, is_benefit }) => is_benefit || paper.addOns.includes(id))
      .map(({ default_value, ...addOn }) => ({ ...addOn, value: default_value })),
  };
}

/** Paper and add-ons. */
export const totalOf = ({ order_price, vas_features }: PaperPrice) =>
  vas_features.reduce((sum, { value }) => sum + value, order_price);
