/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import { Writers } from '@/core/writers';
import { useNotInvited } from './useNotInvited';

const open = { invited: false, is_language_matched: true };
const objects = [1, 2, 3].map((id) => ({ id, topic: `Order ${id}`, ...open }));

test('what was sent is not offered again, whatever fails after it', async () => {
  const read = jest.spyOn(Writers, 'getOrdersNotInvited').mockResolvedValueOnce({ objects });
  const invite = jest.spyOn(Orders, 'bidInviteMore').mockResolvedValue(undefined);
  const { result } = renderHook(() => useNotInvited(7));
  await act(async () => undefined);
  act(() => result.current.toggle(3));
  act(() => result.current.toggle(1));

  read.mockRejectedValue({ status: 503 });
  await act(() => result.current.send());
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
  await act(() => result.current.send());
  expect(result.current.chosen).toEqual([2]);
  expect(result.current.isSending).toBe(false);
});
