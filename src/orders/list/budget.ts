import type { FilterValue } from '@/ui/filters/filterGroups';

const ENDS = ['budget_min', 'budget_max'] as const;
export type BudgetEnd = (typeof ENDS)[number];
/** Whole dollars as typed; none for an open end. */
export type Budget = Partial<Record<BudgetEnd, string>>;

const HIGHEST = 10_000;

/** The budget as the list of values that a filter group holds, such as `['budget_min:25']`. */
export const budgetRange = (budget: Budget): FilterValue[] =>
  ENDS.flatMap((end) => (budget[end] ? [`${end}:${budget[end]}`] : []));

export const budgetOf = (values: FilterValue[]): Budget =>
  Object.fromEntries(values.map((value) => String(value).split(':')));

/** The budget after one of its fields was typed in; the upper end has a limit. */
export function typed(budget: Budget, end: BudgetEnd, text: string): Budget {
  const digits = text.replaceAll(/\D/g, '');
  const isTooHigh = end === 'budget_max' && Number(digits) > HIGHEST;
  return { ...budget, [end]: isTooHigh ? String(HIGHEST) : digits };
}

/** The server takes cents, as digits. */
export const inCents = (budget: Budget): Budget =>
  Object.fromEntries(Object.entries(budget).map(([end, dollars]) => [end, `${dollars}00`]));

export const inDollars = (budget: Budget): Budget =>
  Object.fromEntries(
    Object.entries(budget).map(([end, cents]) => [end, String(cents).slice(0, -2)]),
  );
