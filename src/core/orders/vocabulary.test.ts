import { session } from '../auth/session';
import type { OrderListItem, OrderListStatus } from '../records/order';
import type { User, UserRole } from '../records/user';
import { orderVocabulary } from './vocabulary';

const order = (fields: Partial<OrderListItem>) => fields as OrderListItem;
const bidding = (status: string, confirmed: boolean) =>
  order({ status: 'BIDDING', bid: { status, confirmed } as OrderListItem['bid'] });

it.each<[OrderListItem, OrderListStatus | undefined, raw: string, label: string]>([
  [bidding('OPENED', false), 'bidding', 'Unconfirmed', 'Unconfirmed'],
  [bidding('OPENED', true), 'bidding', 'OPENED', 'Open'],
  [bidding('DECLINED', false), 'available', 'DECLINED', 'Declined'],
  [order({ status: 'BIDDING' }), 'available', 'Available', 'Available'],
  [order({ status: 'BIDDING' }), undefined, 'Bidding', 'Bidding'],
  [order({ status: 'COMPLETED' }), 'closed', 'Completed', 'Completed'],
  [order({ status: 'IN_PROGRESS' }), 'opened', 'IN_PROGRESS', 'In Progress'],
  [order({ status: 'LOCKED' }), 'opened', 'LOCKED', ''],
])('%j in the list %s is coloured as %s and says %p', (row, list, raw, label) => {
  expect(orderVocabulary.orderStatuses(row, undefined, list, true)).toBe(raw);
  expect(orderVocabulary.orderStatuses(row, undefined, list)).toBe(label);
});

const hired = { executor: { id: 1 } as OrderListItem['executor'] };

it.each<[OrderListItem, OrderListStatus, UserRole, string | undefined]>([
  [order({ status: 'CANCELED' }), 'canceled', 'writer', 'around'],
  [order({ status: 'CANCELED', ...hired }), 'closed', 'customer', 'default'],
  [order({ status: 'CANCELED', ...hired }), 'canceled', 'writer', 'shared'],
  [order({ status: 'BIDDING' }), 'available', 'writer', 'default'],
  [order({ status: 'BIDDING' }), 'bidding', 'writer', 'shared'],
  [order({ status: 'BIDDING' }), 'opened', 'customer', undefined],
])('%j in the list %s shows a %s the price kind %s', (row, list, role, kind) => {
  session.user = { id: 1, role } as User;
  expect(orderVocabulary.getPriceType(row, list)).toBe(kind);
});
