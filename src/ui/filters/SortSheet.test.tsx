/** @jest-environment jsdom */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SortSheet } from './SortSheet';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));

const done: unknown[] = [];
const rows = { 'WRITER.NEWEST_ON_TOP': false, 'WRITER.WITH_COMMENTS': true };
const newest = { comments_on_top: false, isSort: true, title: 'Newest on top' };

const tap = (name: string) => fireEvent.click(screen.getByText(name));

beforeEach(() => {
  jest.useFakeTimers();
  done.length = 0;
  render(
    <SortSheet
      sorts={{ parameter: 'comments_on_top', rows }}
      inForce
      apply={(result) => done.push(result)}
      close={() => done.push('close')}
    />,
  );
});
afterEach(() => jest.useRealTimers());

test('a tap on another row sorts the list, once the mark has been seen', () => {
  const marked = screen.getAllByRole('radio', { checked: true });
  expect(marked.map((row) => row.textContent)).toEqual(['With comments on top']);
  tap('Newest on top');
  act(() => jest.advanceTimersByTime(499));
  expect(done).toEqual([]);
  act(() => jest.advanceTimersByTime(1));
  expect(done).toEqual([newest, 'close']);
});

test('of two quick taps the last one counts, once', () => {
  tap('With comments on top');
  tap('Newest on top');
  act(() => jest.runAllTimers());
  expect(done).toEqual([newest, 'close']);
});

test('a choice counts although its sheet was closed at once, and the next sheet stays open', () => {
  tap('Newest on top');
  cleanup();
  act(() => jest.runAllTimers());
  expect(done).toEqual([newest]);
});
