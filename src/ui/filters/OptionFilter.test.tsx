/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { filterOptions } from './filterOptions';
import { OptionFilter } from './OptionFilter';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
// The rows themselves report their state; the drawn tick would only log warnings here.
jest.mock('@/ui/checkbox/Checkbox', () => ({ Checkbox: () => null }));

const filters = filterOptions([
  { value: '3', title: 'Économie' },
  { value: 7, title: 'English' },
  { value: 12, title: 'Classic English Literature' },
]);

const apply = jest.fn();

function open(isMultiple: boolean, appliedRes?: number[]) {
  apply.mockClear();
  const config = { maxHeight: '85%', paramName: 'subjects', isMultiple, label: 'Subject' } as const;
  render(
    <OptionFilter filterData={filters} config={config} apply={apply} appliedRes={appliedRes} />,
  );
}

const tap = (name: string | RegExp) => fireEvent.click(screen.getByText(name));
const options = () => screen.queryAllByRole('checkbox').map((row) => row.textContent);
const search = (text: string) => {
  fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value: text } });
  act(() => jest.advanceTimersByTime(499));
  const before = options();
  act(() => jest.advanceTimersByTime(1));
  return { before, after: options() };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a single choice is applied by the tap, and can be reset', () => {
  open(false, [12]);
  expect(screen.getByRole('radio', { checked: true }).textContent).toBe(
    'Classic English Literature',
  );
  tap('Économie');
  expect(apply.mock.calls).toEqual([['subjects=3', [3]]]);
  tap(/^Reset/);
  expect(apply.mock.calls[1]).toEqual([null]);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

test('several choices are applied in the order of the list, hidden ones too', () => {
  open(true);
  tap('English');
  tap('Économie');
  expect(screen.queryByText(/^Reset/)).toBeNull();
  expect(search('ECO')).toEqual({ before: filters.map(({ label }) => label), after: ['Économie'] });
  tap('Apply');
  expect(apply.mock.calls).toEqual([['subjects=3,7', [3, 7]]]);

  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  act(() => jest.advanceTimersByTime(500));
  tap('English');
  tap('Économie');
  tap('Apply');
  expect(apply.mock.calls[1]).toEqual([null]);
});

test('a search finds any part of a name, or says that there is nothing', () => {
  open(true, [3, 7]);
  expect(screen.getByText('Reset (2)')).toBeTruthy();
  expect(search('lish').after).toEqual(['English', 'Classic English Literature']);
  expect(search('zoo').after).toEqual([]);
  expect(screen.getByText('No results found')).toBeTruthy();
  expect(screen.queryByText('Apply')).toBeNull();
});

test('a list that is not known yet offers nothing', () => {
  expect(filterOptions(undefined)).toEqual([]);
});
