/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { Ws } from '@/core/live/socket';
import { Profile } from '@/core/profile';
import type { BidProfile, OrderBid } from '@/core/records/bid';
import type { SocketFrame } from '@/core/records/frames';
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

test('an invited writer answers while the profile is open, and is hired on another phone', async () => {
  const invitation = { id: 9, invite_id: 9, is_invitation: true, state: 'OPENED' } as OrderBid;
  jest.spyOn(Profile, 'getBidProfile').mockResolvedValue({ id: 2 } as BidProfile);
  const { result } = renderHook(() =>
    useWriterProfile({ id: 2, bid: invitation, currOrder: { id: 3 } }),
  );
  await act(async () => undefined);
  const hear = (frame: object) => act(() => Ws.message.next(frame as SocketFrame));
  const bids = (event: string, object: object) =>
    hear({ stream: 'bid', payload: { event, object: { order_id: 3, ...object } } });

  bids('invite', { id: 8, invite_id: 8, state: 'CANCELED' });
  bids('new', { id: 30, executor: { id: 5 }, price: 700 });
  expect(result.current.bid).toMatchObject(invitation);
  bids('invite', { id: 9, invite_id: 9, state: 'DECLINED', cancel_status: 'DECLINED' });
  expect(result.current.bid).toMatchObject({ state: 'DECLINED', canceled_status: 'DECLINED' });

  // The writer bids all the same. News about the invitation must not change the bid's id.
  bids('new', { id: 31, executor: { id: 2 }, price: 900, status: 'OPENED', cancel_status: null });
  bids('invite', { id: 9, invite_id: 9, state: 'APPROVED', cancel_status: null });
  const bid = { id: 31, price: 900, status: 'OPENED', state: 'APPROVED', canceled_status: null };
  expect(result.current.bid).toMatchObject(bid);

  const started = { id: 3, status: 'IN_PROGRESS' };
  hear({ stream: 'order', payload: { object: { ...started, executor: { id: 5 } } } });
  expect(result.current.bid?.hired).toBeUndefined();
  hear({ stream: 'order', payload: { object: { ...started, executor: { id: 2 } } } });
  expect(result.current.bid).toMatchObject({ ...bid, hired: true });
});
