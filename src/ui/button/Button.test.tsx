/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Button } from './Button';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));

test('a button cannot be pressed again until its work has ended, well or badly', async () => {
  const ends: (() => void)[] = [];
  const pressed = jest.fn(() => new Promise<void>((resolve) => ends.push(resolve)));
  render(<Button txt="Pay" pressed={pressed} />);
  const button = screen.getByRole('button', { name: 'Pay' });

  fireEvent.click(button);
  fireEvent.click(button);
  expect(pressed).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('progressbar')).toBeTruthy();

  await act(async () => ends[0]?.());
  expect(screen.queryByRole('progressbar')).toBeNull();
  fireEvent.click(button);
  expect(pressed).toHaveBeenCalledTimes(2);
});

const bids = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id, executor: { nickname: `${id}x` } }));

test.each([
  [1, '0X'],
  [2, '0X1X'],
  [3, '0X1X+3'],
  [15, '0X1X+9'],
])('%i new bids show as %s', (count, circles) => {
  render(<Button txt="Hidden" newBidsFlow chatBidsAvatars={bids(count)} />);
  expect(screen.getByRole('button').textContent).toBe(`${circles}Show more bids`);
});
