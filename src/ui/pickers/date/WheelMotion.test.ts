import { ROW_HEIGHT, WheelMotion } from './WheelMotion';

const REST = 200;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('rows that pass while a wheel rolls by itself are not chosen', () => {
  const motion = new WheelMotion(9);
  const scrollToOffset = jest.fn();
  motion.attach({ scrollToOffset });

  motion.show(13);
  jest.advanceTimersByTime(REST);
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 13 * ROW_HEIGHT, animated: true });
  expect([10, 11, 12, 13].map((row) => motion.scrolled(row * ROW_HEIGHT))).toEqual(
    Array(4).fill(undefined),
  );
  jest.advanceTimersByTime(REST);
  expect(motion.scrolled(14 * ROW_HEIGHT)).toBe(14);
});

test('a wheel that is held does not roll away under the finger', () => {
  const motion = new WheelMotion(0);
  const scrollToOffset = jest.fn();
  motion.attach({ scrollToOffset });

  motion.touch();
  expect(motion.scrolled(2.4 * ROW_HEIGHT)).toBe(2);
  motion.show(2);
  jest.advanceTimersByTime(REST);
  expect(scrollToOffset).not.toHaveBeenCalled();
  motion.release();
  jest.advanceTimersByTime(REST);
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 2 * ROW_HEIGHT, animated: true });
});
