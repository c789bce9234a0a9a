import type { OrderContract } from '@/core/records/contract';
import type { Order } from '@/core/records/order';
import {
  earlyEnd,
  earned,
  hasExtras,
  released,
  shortfall,
  withPercent,
  writersShare,
} from './figures';

const contract = (fields: Partial<OrderContract>) => fields as OrderContract;

test.each([
  [{ total: 10_000, share: 70 }, '$70.00 (70%)'],
  [{ total: 1_001, share: 70 }, '$7.01 (70%)'],
])('of %p the writer gets %s', (fields, text) => {
  expect(writersShare(contract(fields))).toBe(text);
});

test('writers have earned their share of what was released, to the cent of the server', () => {
  const half = { total: 12_345, paid: 6_173, share: 70, paid_percent: 50 };
  expect(earned(contract(half))).toBe('$43.21 (70%)');
  expect(withPercent(12_345 / 2, 50)).toBe('$61.73 (50%)');
});

test.each([
  [undefined, '-'],
  [{ paid: 0, paid_percent: 0 }, '0 (0%)'],
  [{ paid: 5_000, paid_percent: 50 }, '$50.00 (50%)'],
])('%p was released: %s', (fields, text) => {
  expect(released(fields && contract(fields))).toBe(text);
});

test.each([
  [10_000, 6_000, 4_000],
  [10_000, 10_000, 0],
  [0, 0, 0],
  [10_000, -500, 10_500],
  [10_000, undefined, 0],
])('with %p to pay and a balance of %p, %p has to be deposited', (remaining, balance, missing) => {
  expect(shortfall(contract({ remaining }), balance)).toBe(missing);
});

test.each([
  ['CANCELED', 40, 'Contract canceled by writer'],
  ['COMPLETED', 80, 'Underpayment'],
  ['COMPLETED', 100, undefined],
  ['IN_PROGRESS', 40, undefined],
] as const)('%s with %p %% paid says: %s', (status, paid_percent, title) => {
  const last_cancellation = {
    canceled_by_role_type: 'writer',
    cancellation_type: { name: 'Too late' },
    extra_data: {},
  };
  const order = { status, contract: contract({ paid_percent }), last_cancellation } as Order;
  expect(earlyEnd(order)?.title).toBe(title);
});

test('benefits are no extras, added pages are', () => {
  const benefit = { is_benefit: true } as NonNullable<Order['vas_features']>[number];
  expect(hasExtras({ vas_features: [benefit] } as Order)).toBe(false);
  expect(hasExtras({ vas_features: [benefit, { ...benefit, is_benefit: false }] } as Order)).toBe(
    true,
  );
  expect(hasExtras({ contract: contract({ added_quantity_price: 500 }) } as Order)).toBe(true);
});
