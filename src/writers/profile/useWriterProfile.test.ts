/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { Profile } from '@/core/profile';
import type { BidProfile, OrderBid } from '@/core/records/bid';
import { useWriterProfile } from './useWriterProfile';

test.each<[string, Partial<OrderBid>, number]>([
  ['a new bid is marked as read, once', { read: false }, 1],
  ['a bid read before is not', { read: true }, 0],
  ['an invitation is not', { read: false, is_invitation: true }, 0],
  ['a cancelled bid is not', { read: false, status: 'CANCELED' }, 0],
])('%s', async (_, fields, marks) => {
  const bid = { id: 7, status: 'OPENED', ...fields } as OrderBid;
  // The profile was read before the mark arrived.
  const reply = { id: 2, nickname: 'ada', avatar: null, bid: { price: 900 } } as BidProfile;
  jest.spyOn(Profile, 'getBidProfile').mockResolvedValue(reply);
  const readBid = jest.spyOn(Profile, 'readBid').mockResolvedValue({ read: true });
  readBid.mockClear();

  const { result } = renderHook(() => useWriterProfile({ id: 2, bid, currOrder: { id: 3 } }));
  await act(async () => undefined);
  await act(() => result.current.load());
  expect(readBid).toHaveBeenCalledTimes(marks);
  expect(result.current.bid).toEqual({ ...bid, price: 900, read: marks > 0 || bid.read });
});
