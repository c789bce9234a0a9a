/** @jest-environment jsdom */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SortSheet } from './SortSheet';
import type { SortValue } from './sortTables';

let mockRole = '';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/core/contexts/user', () => ({ useUser: () => ({ isWriter: mockRole === 'writer' }) }));

const done: unknown[] = [];

function open(props: Partial<ComponentProps<typeof SortSheet>>, person = 'customer') {
  mockRole = person;
  done.length = 0;
  render(
    <SortSheet
      sortType=""
      // Lists read the values by their place.
      apply={(result) => done.push(Object.entries(result))}
      close={() => done.push('close')}
      closeFilter={() => done.push('closeFilter')}
      {...props}
    />,
  );
}

const rows = () => screen.queryAllByRole('radio').map((row) => row.textContent);
const marked = () =>
  screen.queryAllByRole('radio', { checked: true }).map((row) => row.textContent);
const tap = (name: string) => fireEvent.click(screen.getByText(name));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, string, SortValue | undefined, string, string, [string, SortValue]]>([
  ['writer', 'completed', 'deadline', 'Early deadline', 'Late deadline', ['ordering', '-deadline']],
  [
    'customer',
    'draft',
    '-create_date',
    'Date (Descending)',
    'Date (Ascending)',
    ['ordering', 'create_date'],
  ],
  ['writer', 'available', 'new_first', 'New orders first', 'Less bids', ['sort', 'lessbids']],
  [
    'customer',
    'reviews',
    true,
    'With comments on top',
    'Newest on top',
    ['comments_on_top', false],
  ],
  ['customer', 'blocked', undefined, '', 'Online first', ['ordering', '-is_online']],
])('a %s sorts %s from %s', (person, sortType, defaultSort, before, pick, parameter) => {
  open({ sortType, defaultSort }, person);
  expect(marked().join()).toBe(before);
  tap(pick);
  act(() => jest.advanceTimersByTime(499));
  expect(done).toEqual([]);
  act(() => jest.advanceTimersByTime(1));
  expect(done).toEqual([[parameter, ['isSort', true], ['title', pick]], 'close']);
});

test('of two quick taps the last one counts, once', () => {
  open({ sortType: 'opened' });
  tap('Date (Ascending)');
  tap('Deadline (Descending)');
  act(() => jest.runAllTimers());
  expect(done).toEqual([
    [
      ['ordering', '-deadline'],
      ['isSort', true],
      ['title', 'Deadline (Descending)'],
    ],
    'close',
  ]);
});

test('a choice counts although its sheet was closed at once, and the next sheet stays open', () => {
  open({ sortType: 'opened' });
  tap('Date (Ascending)');
  cleanup();
  act(() => jest.runAllTimers());
  expect(done).toHaveLength(1);
  expect(done).not.toContain('close');
});

test('a filter value is applied as the list knows it, and saved only when wanted', () => {
  open({ sortType: 'bidding', isFilter: true, defaultFilter: 'all' });
  expect(marked()).toEqual(['All orders']);
  tap('Open orders');
  tap('Declined orders');
  expect(marked()).toEqual(['Declined orders']);
  fireEvent.click(screen.getByRole('switch', { name: 'Save as default', checked: true }));
  tap('Apply');
  expect(done).toEqual([
    [
      ['filter', 'declined'],
      ['isFilter', true],
      ['saveDefault', false],
    ],
    'closeFilter',
  ]);
});

test('a saved value that is not offered any more leaves nothing to apply', () => {
  open({ sortType: 'bidding', isFilter: true, defaultFilter: 'gone' });
  expect(marked()).toEqual([]);
  tap('Apply');
  expect(done).toEqual(['closeFilter']);
});

test('a list without a table has no rows', () => {
  open({ sortType: 'unknown' });
  expect(rows()).toEqual([]);
  expect(screen.getByText('Sort by:')).toBeTruthy();
});
