/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ReadFirstButton } from './ReadFirstButton';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),

  useTheme: () => ({ dark: false }),
  NavigationContext: require('react').createContext(undefined),
}));
jest.useFakeTimers();

test('takes no press before it, its new text or the new sum beside it can have been read', () => {
  const pressed = jest.fn();
  const pressAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.click(screen.getByRole('button'));
    return pressed.mock.calls.length;
  };
  const { rerender } = render(<ReadFirstButton txt="Hire by $122.00" pressed={pressed} />);
  expect([pressAfter(500), pressAfter(500)]).toEqual([0, 1]);
  rerender(<ReadFirstButton txt="Hire by $150.00" pressed={pressed} />);
  expect([pressAfter(500), pressAfter(500)]).toEqual([1, 2]);
  rerender(<ReadFirstButton txt="Hire by $150.00" about={19_000} pressed={pressed} />);
  expect([pressAfter(500), pressAfter(500)]).toEqual([2, 3]);
});
