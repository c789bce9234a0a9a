/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { takesPress } from '@/platform/touch/pressGuard';
import { WeightyButton } from './WeightyButton';

jest.mock('@react-navigation/native', () => ({
  useTheme: () => ({ dark: false }),
  NavigationContext: require('react').createContext(undefined),
}));
jest.useFakeTimers();

/** A click of a finger. */
function click(pageX: number) {
  const event = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 });
  const timeStamp = { value: performance.now() };
  return Object.defineProperties(event, {
    timeStamp,
    pageX: { value: pageX },
    pageY: { value: 800 },
  });
}

/** The press that has led to the button fell at 195. */
function afterPress() {
  jest.advanceTimersByTime(10_000);
  takesPress('Hire', { timeStamp: performance.now(), nativeEvent: click(195) });
}
const press = (place: number) => fireEvent(screen.getByRole('button'), click(place));

test.each([
  ['a slow second press does nothing', 500, 195, undefined, 0],
  ['a press after it could be read counts', 1100, 195, undefined, 1],
  ['a finger that had to come here counts at once', 500, 60, undefined, 1],
  ['not when the text has just changed under it', 1500, 60, 'Hire by $150.00', 0],
])('%s', (_, after, place, laterText, times) => {
  const pressed = jest.fn();
  afterPress();
  const { rerender } = render(<WeightyButton txt="Hire by $122.00" pressed={pressed} />);
  jest.advanceTimersByTime(after);
  if (laterText) rerender(<WeightyButton txt={laterText} pressed={pressed} />);
  press(place);
  expect(pressed).toHaveBeenCalledTimes(times);
});

test.each([
  ['a press, such as the choice of a reason over it', 200, 0],
  ['what was typed since', 3000, 1],
])('enabled by %s', (_, after, times) => {
  const pressed = jest.fn();
  const { rerender } = render(<WeightyButton disabled txt="Decline" pressed={pressed} />);
  afterPress();
  jest.advanceTimersByTime(after);
  rerender(<WeightyButton txt="Decline" pressed={pressed} />);
  jest.advanceTimersByTime(400);
  press(195);
  expect(pressed).toHaveBeenCalledTimes(times);
});
