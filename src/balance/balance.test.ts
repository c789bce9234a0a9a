import { moneyTone, signedMoney } from './cards/moneyLook';
import { dayFrom, dayText } from './filter/days';
import { filterCount, filterOf } from './filter/transactionFilter';
import { choiceOf, resultOf, transactionFilterGroups } from './filter/transactionFilterGroups';
import { searchedCents } from './searchedCents';

it.each([
  [-1250, 'success', '-$12.50', 'main'],
  [2500, 'success', '+$25.00', 'success'],
  [2500, 'pending', '+$25.00', 'warning'],
  [2500, 'error', '$25.00', 'danger'],
  [-1250, 'error', '$12.50', 'main'],
] as const)('shows %p cents in state %s as %s', (amount, state, text, tone) => {
  expect(signedMoney({ amount, state })).toBe(text);
  expect(moneyTone({ amount, state })).toBe(tone);
});

it.each([
  ['12', 1200],
  ['12.50', 1250],
  ['12,5', 1250],
  ['1,234.50', 123_450],
  ['$40', 4000],
  ['12.', 1200],
  ['0.', undefined],
  ['', undefined],
  ['abc', undefined],
])('searches for "%s" as %p cents', (text, cents) => {
  expect(searchedCents(text)).toBe(cents);
});

it('finds the filter in force again in the sheet, and hands it over as the server takes it', () => {
  const filter = {
    state: 'new,pending,success',
    transaction_type: 'debit,refund',
    date_from: '09-03-2026',
    date_to: '10-03-2026',
  };
  const choice = choiceOf(filter);
  expect(choice).toMatchObject({ state: ['new,pending', 'success'] });
  expect(resultOf(choice)).toEqual(filter);
  expect(resultOf(choiceOf({ date_to: '10-03-2026' }))).toEqual({ date_to: '10-03-2026' });
  expect(resultOf(choiceOf({}))).toEqual({});
  const query = { skip: 0, limit: 20, ordering: 'all', amount: undefined, ...filter };
  expect(filterOf(query)).toEqual(filter);
  expect(filterCount(filterOf(query))).toBe(3);
});

it('asks the server for the day that was chosen, also far from its time zone', () => {
  const day = new Date(2026, 2, 9);
  expect(dayText(day)).toBe('09-03-2026');
  expect(dayFrom('09-03-2026').toDate()).toEqual(day);
});

it('refuses days that run backwards, and no others', () => {
  const { problem } = transactionFilterGroups(true).find(({ name }) => name === 'date') ?? {};
  expect(problem?.(['date_from 10-03-2026', 'date_to 09-03-2026'])).toBe('Incorrect date');
  expect(problem?.(['date_from 09-03-2026', 'date_to 09-03-2026'])).toBeUndefined();
  expect(problem?.(['date_from 10-03-2026'])).toBeUndefined();
});
