import type { ListKeys } from '@/core/lists/infiniteList';
import { Orders } from '@/core/orders';
import type { BidStatus } from '@/core/records/bid';
import type { OrderListItem } from '@/core/records/order';

type OrderKind = 'all' | 'saved' | 'invited' | 'hidden';

/** The writer's filter for available orders. Ids are joined by commas, cents are text. */
export interface AvailableOrdersFilter {
  filter: OrderKind;
  subject?: string;
  type?: string;
  level?: string;
  service?: string;
  budget_min?: string;
  budget_max?: string;
}

const CRITERIA = {
  subject: 'subject',
  type: 'assignment_type',
  level: 'education_level',
  service: 'service',
} as const;
type Criterion = keyof typeof CRITERIA;

const FIELDS = ['filter', ...Object.keys(CRITERIA), 'budget_min', 'budget_max'];

/** Takes the filter out of a list's query. */
export const NO_FILTER = Object.fromEntries(FIELDS.map((name) => [name, undefined]));

/** The filter among the keys of a list's query. */
export const filterOf = (query: ListKeys) =>
  Object.fromEntries(
    Object.entries(query).filter(([name, value]) => FIELDS.includes(name) && value),
  ) as Partial<AvailableOrdersFilter>;

/** The number on the filter button. */
export function filterCount(filter: Partial<AvailableOrdersFilter>) {
  const { budget_min, budget_max } = filter;
  const isOneLess = (budget_min && budget_max) || filter.filter === 'all';
  return Object.keys(filter).length - (isOneLess ? 1 : 0);
}

const isNewOfKind = (kind: OrderKind | undefined, order: Partial<OrderListItem>) =>
  kind === 'invited' ? order.invited === true : kind === undefined || kind === 'all';

function isInBudget({ budget_min, budget_max }: Partial<AvailableOrdersFilter>, price?: number) {
  if (price === undefined) return true;
  return price >= Number(budget_min ?? 0) && price <= Number(budget_max ?? Infinity);
}

/** Whether a new order will be among the rows once the list is read again. */
export function isWanted(order: Partial<OrderListItem>, filter: Partial<AvailableOrdersFilter>) {
  const matches = (name: Criterion) => {
    const field = Orders.orderParameters(CRITERIA[name]);
    const wanted = filter[name]?.split(',').map(Number);
    return !wanted || !field || wanted.includes(Number(order[field]));
  };
  return (
    isNewOfKind(filter.filter, order) &&
    (Object.keys(CRITERIA) as Criterion[]).every(matches) &&
    isInBudget(filter, order.price)
  );
}

/** The same for a bid under the filter of the list of bids. */
export function isWantedBid(
  { status, confirmed }: { status?: BidStatus; confirmed?: boolean },
  filter: unknown,
) {
  if (filter === 'open') return status === 'OPENED' && confirmed === true;
  if (filter === 'unconfirmed') return status === 'OPENED' && !confirmed;
  return !filter || filter === 'all' || String(filter).toUpperCase() === status;
}
