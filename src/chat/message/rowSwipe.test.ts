import type { GestureResponderEvent } from 'react-native';
import { rowSwipe } from './rowSwipe';

/** The event of a finger that has moved this far since it touched the row. */
function movedBy(dx: number, dy: number) {
  const touch = {
    touchActive: true,
    previousPageX: 100,
    previousPageY: 100,
    currentPageX: 100 + dx,
    currentPageY: 100 + dy,
    currentTimeStamp: 20,
  };
  const touchHistory = {
    touchBank: [touch],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: 20,
  };
  return { touchHistory } as unknown as GestureResponderEvent;
}

it.each([
  ['a press that rolls', 2, 0, false],
  ['a swipe', 12, 3, true],
  ['scrolling', 6, 30, false],
  ['a drag to the left', -20, 0, false],
])('%s', (_name, dx, dy, isTaken) => {
  const { panHandlers } = rowSwipe();
  expect(panHandlers.onMoveShouldSetResponderCapture?.(movedBy(dx, dy))).toBe(isTaken);
});

it('goes on when the list scrolls under it', () => {
  const { panHandlers } = rowSwipe();
  panHandlers.onMoveShouldSetResponderCapture?.(movedBy(30, 5));
  expect(panHandlers.onResponderTerminationRequest?.(movedBy(30, 5))).toBe(false);
});
