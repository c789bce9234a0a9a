import { useEffect, useEffectEvent, useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { sendEvent } from '@/core/tracking/sendEvent';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import type { WriterParams } from '../routes';
import { Writers } from '../Writers';

interface WriterSource extends Pick<WriterParams, 'bid'> {
  currOrder?: Pick<Order, 'id'>;
  id: number;
}

/** Tells the server that the customer has seen a bid. */
const markRead = async ({ id, read, is_invitation, status }: OrderBid) =>
  read === false && !is_invitation && status !== 'CANCELED' ? Profile.readBid(id) : undefined;

/** A writer's profile, with the bid that led to it; the own one follows what its owner changes. */
export function useWriterProfile({ id, bid: openedWith, currOrder }: WriterSource) {
  const [profile, setProfile] = useState<PublicProfile>();
  const [bid, setBid] = useState(openedWith);
  const [hasFailed, setFailed] = useState(false);

  const changeBid = (fields: Partial<OrderBid>) =>
    setBid((known) => known && { ...known, ...fields });

  const show = (reply?: PublicProfile & { bid?: OrderBid }) => {
    easeOnIOS();
    setProfile((known) => (reply ? { ...known, ...reply } : known));
    setFailed(!reply);
    if (reply?.bid) changeBid(reply.bid);
    if (!reply || !bid) return;
    markRead(bid).then(
      (seen) => seen && changeBid({ read: seen.read }),
      (failure: unknown) => console.log('Read bid', failure),
    );
  };
  const load = () => {
    const reply =
      openedWith && currOrder
        ? Profile.getBidProfile(currOrder.id, id)
        : Profile.getProfile(id, !Auth.currentUserValue);
    return reply.then(show, (failure: unknown) => {
      setFailed(true);
      handleError(failure);
    });
  };

  const open = useEffectEvent(() => void load());
  const follow = useEffectEvent(() => {
    if (id === Auth.currentUserValue?.id) void load();
  });
  useEffect(() => {
    open();
    return appEvents.on('profileUpdate', () => follow());
  }, []);

  const setBlocked = (is_blocked: boolean) =>
    setProfile((known) => known && { ...known, is_blocked });

  /** Shuts the writer out, or lets him in again. */
  const toggleBlock = async () => {
    if (!profile) return;
    const isBlocked = profile.is_blocked ?? false;
    setBlocked(!isBlocked);
    sendEvent(isBlocked ? 'button_unblock_expert' : 'button_block_expert', {
      customer_id: String(Auth.currentUserValue?.id),
      writer_expert: String(profile.id),
    });
    try {
      await Writers.blockWriter(profile.id, isBlocked ? 'unblock-executor' : 'block-executor');
      appEvents.emit('writers:BLOCKED');
    } catch (failure) {
      setBlocked(isBlocked);
      handleError(failure);
    }
  };

  return { profile, bid, changeBid, hasFailed, load, toggleBlock };
}
