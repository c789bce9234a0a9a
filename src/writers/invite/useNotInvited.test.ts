/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import { Writers } from '@/core/writers';
import { useNotInvited } from './useNotInvited';

const open = { invited: false, is_language_matched: true };
const objects = [1, 2, 3].map((id) => ({ id, topic: `Order ${id}`, ...open }));

test('what was sent is not sent again, however often it is pressed and whatever fails after it', async () => {
  jest.useFakeTimers();
  const read = jest.spyOn(Writers, 'getOrdersNotInvited').mockResolvedValueOnce({ objects });
  const invite = jest.spyOn(Orders, 'bidInviteMore').mockResolvedValue(undefined);
  const { result, unmount } = renderHook(() => useNotInvited(7));
  await act(async () => undefined);
  act(() => result.current.toggle(3));
  act(() => result.current.toggle(1));

  read.mockRejectedValue({ status: 503 });
  for (let press = 0; press < 3; press += 1) {
    act(() => result.current.send());
    await act(() => jest.advanceTimersByTimeAsync(900));
  }
  expect(invite).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(invite.mock.calls).toEqual([[7, [1, 3]]]);
  expect(result.current.chosen).toEqual([]);
  expect(result.current.orders.record?.objects.map(({ invited }) => invited)).toEqual([
    true,
    false,
    true,
  ]);

  // A refused invitation can be sent again as it was chosen.
  act(() => result.current.toggle(2));
  invite.mockRejectedValueOnce(new ApiError('refused', { message: 'Try later' }));
  act(() => result.current.send());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.chosen).toEqual([2]);
  expect(result.current.isSending).toBe(false);

  // The invitation is also sent when the screen closes right after the press.
  act(() => result.current.send());
  unmount();
  await act(async () => undefined);
  expect(invite).toHaveBeenLastCalledWith(7, [2]);
  expect(invite).toHaveBeenCalledTimes(3);
});
