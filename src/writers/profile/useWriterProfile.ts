import { useState } from 'react';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { useFrames } from '@/core/live/useFrames';
import { logged } from '@/core/log';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { useInvitations, useWriterMarks } from '@/core/writers/marks';
import { toggleBlocked } from '@/core/writers/writerActions';
import { useRecord } from '@/ui/reading/useRecord';
import { useStartedContract } from '../hire/useStartedContract';
import type { WriterParams } from '../params';

interface WriterSource extends Pick<WriterParams, 'bid' | 'is_invitation' | 'invitedInList'> {
  currOrder?: Pick<Order, 'id'>;
  id: number;
}

/** Tells the server that the customer has seen a bid. */
const markRead = async ({ id, read, is_invitation, status }: OrderBid) =>
  read === false && !is_invitation && status !== 'CANCELED' ? Profile.readBid(id) : undefined;

/** A writer's profile, with the bid that led to it. The user's own is read again after a change. */
export function useWriterProfile({
  id,
  bid: openedWith,
  is_invitation,
  invitedInList = false,
  currOrder,
}: WriterSource) {
  const [bid, setBid] = useState(
    openedWith && { is_invitation, canceled_status: openedWith.cancel_status, ...openedWith },
  );
  const changeBid = (fields: Partial<OrderBid>) =>
    setBid((known) => known && { ...known, ...fields });

  /** Answering an invitation with a bid accepts it. */
  const takeBid = (latest: Partial<OrderBid>) =>
    changeBid({ ...latest, ...(openedWith?.state && { state: 'APPROVED' }) });

  useFrames('bid', ({ event, object }) => {
    if (event === 'invite' && object?.invite_id && object.invite_id === openedWith?.invite_id) {
      // The id of the invitation must not replace that of the bid.
      const { id: _id, ...fields } = object;
      changeBid({ ...fields, canceled_status: fields.cancel_status });
    }
    const isMeant = object?.order_id === currOrder?.id && object?.executor?.id === id;
    if (event === 'invite' || !isMeant) return;
    const { cancel_status = bid?.canceled_status } = object;
    takeBid({ ...object, canceled_status: cancel_status });
  });
  useStartedContract(currOrder?.id, id, () => changeBid({ hired: true }));

  const read = async () => {
    const reply: (PublicProfile & { bid?: OrderBid }) | undefined =
      openedWith && currOrder
        ? await Profile.getBidProfile(currOrder.id, id)
        : await Profile.getProfile(id, !Auth.currentUserValue);
    if (reply?.bid) takeBid(reply.bid);
    if (reply && bid) {
      markRead(bid).then(
        (seen) => seen && changeBid({ read: seen.read }),
        logged('Mark the bid as read'),
      );
    }
    return reply;
  };
  const profile = useRecord<PublicProfile>(read, {
    reloadOn: id === Auth.currentUserValue?.id ? ['profileUpdate'] : [],
    keeps: ['is_blocked', 'is_favourite'],
  });
  useWriterMarks(({ writer, marks }) => {
    if (writer === id) profile.change(marks);
  });
  // The `invited` of the profile is true after an invitation to any order, so it is of no use here.
  const [isInvited, setInvited] = useState(invitedInList);
  useInvitations(({ order, writer, invited }) => {
    if (writer === id && order === currOrder?.id) setInvited(invited);
  });

  /** Blocks or unblocks the writer. */
  const toggleBlock = async () => {
    const { record } = profile;
    if (!record) return;
    const { is_blocked = false } = record;
    profile.change({ is_blocked: !is_blocked });
    try {
      await toggleBlocked(record);
    } catch (failure) {
      profile.change({ is_blocked });
      handleError(failure);
    }
  };

  return { ...profile, bid, changeBid, isInvited, toggleBlock };
}
