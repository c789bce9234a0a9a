/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { followSpaceKey } from '@/platform/touch/spaceKey';
import { Pressable } from './Pressable';

/** A finger's tap, with its time and place as a phone tells them. */
function tap(name: string, timeStamp: number, place = 100) {
  const click = new MouseEvent('click', { bubbles: true, cancelable: true });
  Object.defineProperties(click, {
    detail: { value: undefined },
    timeStamp: { value: timeStamp },
    pageX: { value: place },
    pageY: { value: 300 },
  });
  fireEvent(screen.getByRole('button', { name }), click);
}

/** Each press opens the next step, whose button stands at the same place. */
function Steps({ repeats }: { repeats?: boolean }) {
  const [step, setStep] = useState(1);
  return (
    <>
      <Pressable
        key={repeats ? 'one' : step}
        accessibilityRole="button"
        repeats={repeats}
        onPress={() => setStep(step + 1)}
      >
        <Text>Next</Text>
      </Pressable>
      <Pressable accessibilityRole="button" onPress={() => setStep(step + 10)}>
        <Text>Skip</Text>
      </Pressable>
      <Text role="status">{step}</Text>
    </>
  );
}

let start = 0;
beforeEach(() => (start += 10_000));

test.each<[string, boolean, [button: string, after: number, place?: number][], number]>([
  [
    'a double tap opens one step',
    false,
    [
      ['Next', 0],
      ['Next', 180],
    ],
    2,
  ],
  [
    'three quick taps too',
    false,
    [
      ['Next', 0],
      ['Next', 180],
      ['Next', 360],
    ],
    2,
  ],
  [
    'a step that was read is left by the next tap',
    false,
    [
      ['Next', 0],
      ['Next', 400],
    ],
    3,
  ],
  [
    'another button there does not take it either',
    false,
    [
      ['Next', 0],
      ['Skip', 180, 105],
    ],
    2,
  ],
  [
    'two buttons are pressed as fast as one likes',
    false,
    [
      ['Next', 0],
      ['Skip', 90, 250],
    ],
    12,
  ],
  [
    'a stepper counts every tap',
    true,
    [
      ['Next', 0],
      ['Next', 90],
      ['Next', 180],
    ],
    4,
  ],
])('%s', (_, repeats, taps, step) => {
  render(<Steps repeats={repeats} />);
  for (const [button, after, place] of taps) tap(button, start + after, place);
  expect(screen.getByRole('status').textContent).toBe(`${step}`);
});

test('a keyboard is not held up', () => {
  render(<Steps />);
  for (let press = 0; press < 3; press++) fireEvent.click(screen.getByText('Next'));
  expect(screen.getByRole('status').textContent).toBe('4');
});

test('a key chooses what is no button of the browser', () => {
  const choose = jest.fn();
  render(<Pressable role="radio" onPress={choose} />);
  const choice = screen.getByRole('radio');
  fireEvent.keyDown(choice, { key: 'Enter' });
  fireEvent.keyUp(choice, { key: 'Enter' });
  expect(choose).toHaveBeenCalledTimes(1);
});

test('the space bar ticks a box once, however long it is held', () => {
  const tick = jest.fn();
  followSpaceKey();
  render(<Pressable accessibilityRole="checkbox" onPress={tick} />);
  const box = screen.getByRole('checkbox');
  fireEvent.keyDown(box, { key: ' ' });
  fireEvent.keyDown(box, { key: ' ', repeat: true });
  expect(tick).toHaveBeenCalledTimes(1);
});
