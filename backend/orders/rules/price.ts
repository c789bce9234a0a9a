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
/** What other units cost beside a page. */
const UNIT: Record<QuantityTypeKey, number> = {
  pages: 1,
  slides: 0.5,
  slides_with_notes: 0.8,
  questions: 0.4,
  tasks: 1.6,
  problems: 0.6,
  word_problems: 0.6,
};
/** Until so many hours before the deadline the work costs so many times as much. */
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

/** Cents for work of this size that is due `deadline` when it is asked for at `from`. */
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
