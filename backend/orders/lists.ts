import { z } from 'zod';
import type { OrderListStatus } from '@/core/records/order';
import { categoryOf, subjectId } from '../accounts/stats';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { validate } from '../server/refusal';
import type { World } from '../server/world';
import { hasBlocked } from './access';
import { markOf } from './marks';
import { dueDate } from './orderView';
import { priceOf } from './promocodes';
import { matches } from './search';

/** Values joined by commas, as filters send them. */
const values = z
  .string()
  .transform((text) => text.split(',').map(Number))
  .pipe(z.array(z.int()))
  .optional();
const cents = z.coerce.number().optional();
const query = z.object({
  status: z.enum([
    'available',
    'bidding',
    'opened',
    'draft',
    'closed',
    'in_progress',
    'completed',
    'canceled',
  ]),
  filter: z.string().default('all'),
  search: z.string().default(''),
  ordering: z.string().optional(),
  sort: z.string().optional(),
  subject: values,
  type: values,
  level: values,
  service: values,
  budget_min: cents,
  budget_max: cents,
});
type Query = z.infer<typeof query>;
type Test = (row: OrderRow) => boolean;

const is =
  (...statuses: OrderRow['status'][]): Test =>
  ({ status }) =>
    statuses.includes(status);
const isOver = is('COMPLETED', 'CLOSED', 'LOCKED');
const CUSTOMER: Partial<Record<OrderListStatus, Test>> = {
  opened: is('BIDDING', 'IN_PROGRESS'),
  draft: is('DRAFT'),
  closed: (row) => isOver(row) || row.status === 'CANCELED',
};
const HIRED: Partial<Record<OrderListStatus, Test>> = {
  in_progress: is('IN_PROGRESS'),
  completed: isOver,
  canceled: is('CANCELED'),
};

/** The orders on offer, less those that the writer has bid on. */
function available(world: World, { user }: Account, filter: string): Test {
  const { bids, invites } = world.state;
  const own = new Set(bids.flatMap((bid) => (bid.writerId === user.id ? bid.order_id : [])));
  const invited = new Set(
    invites.flatMap(({ writerId, order_id, state }) =>
      writerId === user.id && state === 'OPENED' ? order_id : [],
    ),
  );
  return (row) => {
    const { saved = false, hidden = false } = markOf(world, user.id, row.id);
    const isWanted = { saved, hidden, invited: invited.has(row.id) }[filter] ?? !hidden;
    return (
      isWanted &&
      row.status === 'BIDDING' &&
      !own.has(row.id) &&
      (!row.is_private || invited.has(row.id)) &&
      !hasBlocked(world, row, user.id)
    );
  };
}

/** The orders in bidding that the writer has bid on. */
function bidding({ state }: World, { user }: Account, filter: string): Test {
  const own = new Map(
    state.bids.flatMap((bid) => (bid.writerId === user.id ? [[bid.order_id, bid]] : [])),
  );
  return (row) => {
    const bid = own.get(row.id);
    if (!bid || row.status !== 'BIDDING') return false;
    if (filter === 'open') return bid.status === 'OPENED' && bid.confirmed;
    if (filter === 'unconfirmed') return bid.status === 'OPENED' && !bid.confirmed;
    return filter === 'all' || bid.status === filter.toUpperCase();
  };
}

function listTest(world: World, account: Account, { status, filter }: Query): Test {
  const { id, role } = account.user;
  if (role === 'customer') {
    const isListed = CUSTOMER[status];
    return (row) => row.customerId === id && (isListed?.(row) ?? false);
  }
  if (status === 'available') return available(world, account, filter);
  if (status === 'bidding') return bidding(world, account, filter);
  const isListed = HIRED[status];
  return (row) => row.contract?.writerId === id && (isListed?.(row) ?? false);
}

function filterTest(world: World, wanted: Query): Test {
  const { subject, type, level, service, budget_min = 0, budget_max = Infinity } = wanted;
  const isIn = (list: number[] | undefined, value?: number) =>
    !list || (value !== undefined && list.includes(value));
  const isAnyPrice = budget_min === 0 && budget_max === Infinity;
  return (row) => {
    const price = isAnyPrice ? 0 : priceOf(world, row).price;
    return (
      isIn(subject, categoryOf(row)) &&
      isIn(type, row.product) &&
      isIn(level, row.level) &&
      isIn(service, row.service) &&
      price >= budget_min &&
      price <= budget_max &&
      matches(wanted.search, row.topic, row.id)
    );
  };
}

/** Sorts by a value that is worked out once for each row. */
function sortedBy(rows: OrderRow[], value: (row: OrderRow) => number | string): OrderRow[] {
  const keys = new Map(rows.map((row) => [row, value(row)]));
  const compare = (one: number | string = 0, other: number | string = 0) =>
    one < other ? -1 : Number(one > other);
  return rows.sort((one, other) => compare(keys.get(one), keys.get(other)));
}

function sorted(world: World, account: Account, rows: OrderRow[], by = ''): OrderRow[] {
  const countBids = () => {
    const counts = new Map<number, number>();
    for (const { order_id } of world.state.bids) {
      counts.set(order_id, (counts.get(order_id) ?? 0) + 1);
    }
    return ({ id }: OrderRow) => counts.get(id) ?? 0;
  };
  const since = ({ placed, created }: OrderRow) => -Date.parse(placed?.date ?? created);
  const known = account.profile.subjects?.map(({ value }) => value) ?? [];
  const price = (row: OrderRow) => priceOf(world, row).price;
  const sorts: Record<string, () => (row: OrderRow) => number | string> = {
    create_date:
      () =>
      ({ created }) =>
        created,
    '-create_date':
      () =>
      ({ created }) =>
        -Date.parse(created),
    deadline: () => dueDate,
    '-deadline': () => (row) => -Date.parse(dueDate(row)),
    new_first: () => since,
    lessbids: countBids,
    urgency: () => dueDate,
    mostrelevant: () => (row) => Number(!known.includes(subjectId(row) ?? 0)),
    price_low_first: () => price,
    price_high_first: () => (row) => -price(row),
  };
  const sort = sorts[by];
  return sort ? sortedBy(rows, sort()) : rows;
}

/** The orders of one of a person's lists. */
export function listedOrders(world: World, account: Account, input: unknown): OrderRow[] {
  const wanted = validate(query, input);
  const isListed = listTest(world, account, wanted);
  const isWanted = filterTest(world, wanted);
  const rows = world.state.orders.filter((row) => isListed(row) && isWanted(row));
  // A writer's choice is sent as `ordering`, beside the list's own `sort`.
  return sorted(world, account, rows, wanted.ordering ?? wanted.sort);
}
