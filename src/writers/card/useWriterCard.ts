import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useInvitations, useWriterMarks } from '@/core/writers/marks';
import { inviteWriter, toggleFavourite } from '@/core/writers/writerActions';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { bidActions } from '../hire/bidActions';
import { useStartedContract } from '../hire/useStartedContract';
import { useLocalChanges } from '../useLocalChanges';

export interface WriterCardProps {
  /** A writer from a list, or a whole profile. */
  writer: PublicProfile & { disabled?: boolean };
  /** The bid or the invitation that the card stands for. */
  bid?: OrderBid;
  /** What the bid or the invitation is about. */
  order?: Order;
  /** A row of a list of writers. */
  fromList?: boolean;
  /** A row of a list of bids, or the profile opened from one. */
  fromBidding?: boolean;
  /** "Hire Writer" invites to the order at once. */
  isInvite?: boolean;
  /** The writer was already invited from the list. */
  invitedInList?: boolean;
  /** "profile" (the user's own) and "position" (the rating) have no buttons. */
  type?: string;
  avatarSize?: number;
  /** The card heads the writer's profile. */
  writerScreen?: boolean;
  /** Offers to unblock a blocked writer, and marks a favorite with a star. */
  showUnblock?: boolean;
  unblockWriter?: (writer: PublicProfile) => unknown;
  /** An invitation was taken back. */
  inviteBid?: () => void;
  /** The card was pressed outside its buttons. */
  pressed?: () => void;
}

/** The state of a writer's card, and what its buttons do. */
export function useWriterCard(props: WriterCardProps) {
  const { order, isInvite, invitedInList = false, unblockWriter, inviteBid, pressed } = props;
  const [writer, changeWriter, changes] = useLocalChanges(props.writer);
  const [bid, changeBid] = useLocalChanges(props.bid);
  // By id: rows are reused for other writers.
  const [busyWith, setBusyWith] = useState<number>();
  const [hiringBy, setHiringBy] = useState<number>();

  useWriterMarks(({ writer: id, marks }) => {
    if (id !== writer.id) return;
    easeOnIOS();
    changeWriter(marks);
  });
  useInvitations(({ order: orderId, writer: id, invited }) => {
    if (id === writer.id && orderId === order?.id) changeWriter({ invited });
  });

  useStartedContract(order?.id, writer.id, () => changeBid({ hired: true }));

  const during = async <Reply>(work: Promise<Reply>) => {
    easeOnIOS();
    setBusyWith(writer.id);
    try {
      return await work;
    } finally {
      setBusyWith(undefined);
    }
  };
  const actions = bid && order && bidActions({ bid, order, writer, change: changeBid, during });

  const answer = async (action: 'decline' | 'undecline') => {
    const reply = await actions?.answer(action);
    if (reply) sendEvent(`button_${action}_writer`, { customer_id: customerId() });
  };

  const navigateToHireWriter = () => {
    if (isInvite && order) {
      during(inviteWriter(order.id, writer.id)).catch(handleError);
      return;
    }
    navigate('HireSearchWriter', { id: writer.id, wr: writer });
    sendEvent('writer_profile_invite_to_order', {
      customer_id: customerId(),
      button_text: 'Invite to order',
      writer_expert: String(writer.id),
    });
  };

  return {
    writer,
    bid,
    changeBid,
    invited: changes.invited ?? (writer.invited || invitedInList),
    isBusy: busyWith === writer.id,
    open: pressed,
    hiring: {
      isOpen: hiringBy !== undefined && hiringBy === bid?.id,
      close: () => setHiringBy(undefined),
    },
    handlers: {
      addToFavorite: () => toggleFavourite(writer).catch(handleError),
      actionShortlist: () => actions?.shortlist(customerId()),
      decline: () =>
        void answer('decline').then(() =>
          sendEvent('button_decline_bid', { customer_id: customerId() }),
        ),
      undecline: () => void answer('undecline'),
      navigateToHireWriter,
      unInviteWriter: () => actions?.askToCancelInvite(inviteBid),
      unblockWr: () => unblockWriter?.(writer),
      hire: () => (bid?.confirmed ? setHiringBy(bid.id) : actions?.askToConfirm()),
      openChat: () => actions?.openChat(),
    },
  };
}
