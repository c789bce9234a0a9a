/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { takesPress } from '@/platform/touch/pressGuard';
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

const tap = () => {
  const click = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 });
  const timeStamp = { value: performance.now() };
  return Object.defineProperties(click, {
    timeStamp,
    pageX: { value: 195 },
    pageY: { value: 800 },
  });
};

test('a slow second press on an option chooses nothing in the sheet that follows', () => {
  jest.useFakeTimers();
  const takePhoto = jest.fn();
  render(<ActionSheetHost />);
  act(() => actionSheet(['Change photo'], () => actionSheet(['Camera'], takePhoto)));
  jest.advanceTimersByTime(2000);
  fireEvent(screen.getByRole('menuitem'), tap());
  jest.advanceTimersByTime(500);
  fireEvent(screen.getByRole('menuitem', { name: 'Camera' }), tap());
  expect(takePhoto).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a slow second press on what has opened the sheet deletes nothing', () => {
  jest.useFakeTimers();
  takesPress('card', { timeStamp: performance.now(), nativeEvent: tap() });
  const chosen = open(['Delete account', 'Cancel']);
  for (const wait of [500, 600]) {
    expect(chosen).not.toHaveBeenCalled();
    jest.advanceTimersByTime(wait);
    fireEvent(screen.getByRole('menuitem', { name: 'Delete account' }), tap());
  }
  expect(chosen).toHaveBeenCalledWith(0);
  jest.useRealTimers();
});
