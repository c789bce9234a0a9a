import type { OrderListItem } from '@/core/records/order';
import { type AvailableOrdersFilter, filterCount, isWanted, isWantedBid } from './availableFilter';
import { choiceOf, resultOf } from './availableFilterGroups';
import { typed } from './budget';

const order = { id: 1, category: 7, product: 2, level: 3, service: 1, price: 5000 };

test.each<[Partial<AvailableOrdersFilter>, Partial<OrderListItem>, boolean]>([
  [{}, {}, true],
  [{ filter: 'all' }, {}, true],
  [{ filter: 'all', subject: '3,7' }, {}, true],
  [{ filter: 'all', subject: '3,7' }, { category: 5 }, false],
  [{ filter: 'all', subject: '3,7', type: '4' }, {}, false],
  [{ filter: 'all', type: '2', level: '3', service: '1' }, {}, true],
  [{ filter: 'all', level: '1' }, {}, false],
  [{ filter: 'saved' }, {}, false],
  [{ filter: 'invited' }, {}, false],
  [{ filter: 'invited' }, { invited: true }, true],
  [{ filter: 'all', budget_min: '5000' }, {}, true],
  [{ filter: 'all', budget_min: '5100' }, {}, false],
  [{ filter: 'all', budget_max: '4900' }, {}, false],
])('under the filter %j a new order with %j counts: %s', (filter, fields, counts) => {
  expect(isWanted({ ...order, ...fields }, filter)).toBe(counts);
});

test.each([
  [undefined, true, true],
  ['all', false, true],
  ['open', true, true],
  ['open', false, false],
  ['unconfirmed', false, true],
  ['declined', true, false],
])('under the filter %s a new bid, confirmed: %s, counts: %s', (filter, confirmed, counts) => {
  expect(isWantedBid({ status: 'OPENED', confirmed }, filter)).toBe(counts);
});

test.each<[Partial<AvailableOrdersFilter>, number]>([
  [{ filter: 'all' }, 0],
  [{ filter: 'saved' }, 1],
  [{ filter: 'all', subject: '3,7', type: '1' }, 2],
  [{ filter: 'saved', budget_min: '100', budget_max: '200' }, 2],
])('the filter %j counts as %d', (filter, count) => {
  expect(filterCount(filter)).toBe(count);
});

test.each<[Partial<AvailableOrdersFilter>]>([
  [{ filter: 'all' }],
  [{ filter: 'invited', subject: '3,17', service: '2' }],
  [{ filter: 'all', budget_min: '2500' }],
  [{ filter: 'all', budget_min: '30000', budget_max: '10000' }],
])('the sheet hands the filter %j back as it came', (filter) => {
  expect(resultOf(choiceOf(filter))).toEqual(filter);
});

test('the highest price has a limit, the lowest has none', () => {
  expect(typed({}, 'budget_max', '12000')).toEqual({ budget_max: '10000' });
  expect(typed({}, 'budget_min', '12000')).toEqual({ budget_min: '12000' });
});
