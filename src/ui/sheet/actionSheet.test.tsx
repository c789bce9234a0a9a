/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { actionSheet } from './actionSheet';
import { ActionSheetHost } from './ActionSheetHost';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

function open(options: string[]) {
  const chosen = jest.fn();
  render(<ActionSheetHost />);
  act(() => actionSheet(options, chosen));
  return chosen;
}
const choose = (name: string) => fireEvent.click(screen.getByRole('menuitem', { name }));
const leave = () => fireEvent.keyUp(document, { key: 'Escape' });

test.each<[string, string[], () => void, number[]]>([
  ['a choice', ['New', 'Old', 'Cancel'], () => choose('Old'), [1]],
  ['Cancel', ['New', 'Old', 'Cancel'], () => choose('Cancel'), [2]],
  ['leaving', ['New', 'Old', 'Cancel'], leave, [2]],
  ['leaving a list without Cancel', ['New', 'Old'], leave, []],
])('%s closes the sheet and reports its index', (_, options, action, reported) => {
  const chosen = open(options);
  act(action);
  expect(chosen.mock.calls.flat()).toEqual(reported);
  expect(screen.queryByRole('menu')).toBeNull();
});

test('a choice may open the next sheet', () => {
  render(<ActionSheetHost />);
  act(() => actionSheet(['More'], () => actionSheet(['Camera'], () => {})));
  choose('More');
  expect(screen.getByRole('menuitem').textContent).toBe('Camera');
});
