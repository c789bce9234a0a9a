/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Constants } from '@/core/constants';
import { directory } from '../../../backend/directory/seedDirectory';
import { activityQuery } from './activityOptions';
import { WriterFilter } from './WriterFilter';
import type { WriterFilterProps } from './writerFilters';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
// The rows tell their state themselves; the drawn tick only fills the console here.
jest.mock('@/ui/checkbox/Checkbox', () => ({ Checkbox: () => null }));

const done: unknown[] = [];
const heights: number[] = [];

function open(mainFilter: boolean, filterProps: WriterFilterProps) {
  done.length = 0;
  heights.length = 0;
  render(
    <WriterFilter
      mainFilter={mainFilter}
      filterProps={filterProps}
      setHeight={(height) => heights.push(height)}
      close={() => done.push('close')}
      applyAll={(result) => done.push(result)}
      applyInvite={(result) => done.push(result)}
    />,
  );
}

const tap = (name: string | RegExp) => fireEvent.click(screen.getByText(name));
const marked = (role: string) =>
  screen.queryAllByRole(role, { checked: true }).map((row) => row.textContent);

beforeAll(() => Constants.setDirectory(directory));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the last activity is applied, or reset', () => {
  open(false, { activity: 'this_week' });
  expect(marked('radio')).toEqual(['This week']);
  tap('Online');
  tap('Apply');
  tap('Reset (1)');
  expect(screen.getByText('Reset')).toBeTruthy();
  fireEvent.click(screen.getByRole('switch'));
  tap('Apply');
  expect(done).toEqual([
    { saveDefault: true, activity: 'is_online' },
    { filter: 'all', saveDefault: false, reset: true },
  ]);
});

test.each([
  ['is_online', { is_online: true }],
  ['today', { last_seen_after: '2026-03-01 14:30:00' }],
  ['three_days', { last_seen_after: '2026-02-27 14:30:00' }],
  ['this_week', { last_seen_after: '2026-02-23 14:30:00' }],
  ['this_month', { last_seen_after: '2026-01-31 14:30:00' }],
  [undefined, {}],
])('the server is asked for %s by %j', (activity, query) => {
  expect(activityQuery(activity, new Date(2026, 2, 2, 14, 30))).toEqual(query);
});

test('all filters: what was stored is handed over, and the sheet closes a little later', () => {
  open(true, 'all');
  tap('Subject');
  const search = screen.getByPlaceholderText('Search');
  fireEvent.change(search, { target: { value: 'ARCH' } });
  expect(screen.getByText(/^Found/).textContent).toBe('Found 2 results:');
  fireEvent.change(search, { target: { value: 'zzz' } });
  expect(screen.queryByText(/^Found/)).toBeNull();
  expect(screen.getByText('No results found')).toBeTruthy();
  fireEvent.change(search, { target: { value: '' } });
  tap('Architecture');
  tap('Archaeology');
  tap('Apply');

  tap('Last activity');
  tap('Today');
  tap('Online');
  tap('Apply');
  tap('Apply');
  expect(done).toEqual([{ subjects: '4,6', activity: 'is_online', saveDefault: true }]);
  act(() => jest.advanceTimersByTime(1499));
  expect(done).toHaveLength(1);
  act(() => jest.advanceTimersByTime(1));
  expect(done[1]).toBe('close');
  expect(heights).toEqual([625, 345, 395, 345]);
});

test('all filters: marks that are left by the back button do not count', () => {
  open(true, {});
  tap('Subject');
  tap('Architecture');
  tap('Apply');
  tap('Subject');
  tap('Archaeology');
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  tap('Subject');
  expect(marked('checkbox')).toEqual(['Architecture']);
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  tap('Reset all');
  tap('Apply');
  expect(done).toEqual([{ saveDefault: true }]);
});
