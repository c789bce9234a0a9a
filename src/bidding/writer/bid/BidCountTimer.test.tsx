/** @jest-environment jsdom */
import { act, render } from '@testing-library/react';
import { BidCountTimer } from './BidCountTimer';

jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

it('counts down, is empty for a second and ends once, also after a pause of the app', () => {
  jest.useFakeTimers();
  // This browser does not know the attributes of the ring.
  jest.spyOn(console, 'error').mockImplementation();
  const ended = jest.fn();
  const { container } = render(<BidCountTimer diff={45} onComplete={ended} />);
  const label = () => container.textContent;
  expect(label()).toBe('45 s');
  pass(36);
  expect(label()).toBe('09 s');

  // In the background no timer runs, but the clock does.
  act(() => jest.setSystemTime(Date.now() + 7_000));
  pass(1);
  expect(label()).toBe('01 s');
  pass(1);
  expect([label(), ended.mock.calls.length]).toEqual(['', 0]);
  pass(1);
  expect(ended).toHaveBeenCalledTimes(1);
});
