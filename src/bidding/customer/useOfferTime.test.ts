/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { useOfferTime } from './useOfferTime';

const later = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString();
const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

test('an offer appears when its time is near, and once closed never again', async () => {
  jest.useFakeTimers();
  const from = later(5 * 60_000);
  const first = renderHook(() => useOfferTime('banner7', from));
  const isShown = () => first.result.current.isShown;
  // Undefined until the storage is read. The bids below the offer wait for that.
  expect(isShown()).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(4 * 60_000));
  expect(isShown()).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(isShown()).toBe(true);
  act(() => first.result.current.close());
  expect(isShown()).toBe(false);
  await settle();

  const again = renderHook(() => useOfferTime('banner7', from));
  const other = renderHook(() => useOfferTime('banner8', later(30_000)));
  await settle();
  expect([again.result.current.isShown, other.result.current.isShown]).toEqual([false, true]);
});
