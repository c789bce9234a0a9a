import { openBidChat } from '@/core/chats/openChat';
import { handleError } from '@/core/failures/errorHandler';
import { isIOS } from '@/core/isIOS';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { uninviteWriter } from '@/core/writers/writerActions';
import { showAlert } from '@/platform/screen/alert';
import { confirm } from '@/ui/confirm';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** A bid was put on the customer's shortlist or taken off it. */
    bidShortlisted: [orderId: number];
    /** The bids of an order have changed. */
    getBids: [orderId: number];
  }
}

interface HeldBid {
  bid: OrderBid;
  order: Pick<Order, 'id'>;
  writer: PublicProfile;
  change: (fields: Partial<OrderBid>) => void;
  /** Shows on the card that a request is under way. */
  during?: <Reply>(work: Promise<Reply>) => Promise<Reply>;
}

const writerWord = isIOS ? 'expert' : 'writer';

/** What a customer does with a bid or an invitation. Failures are shown and change nothing. */
export function bidActions({ bid, order, writer, change, during = (work) => work }: HeldBid) {
  /** Changes a bid. When the answer is lost, the bid shows whether it was done. */
  const changeBid = <Reply>(send: () => Promise<Reply>, isDone: (now: OrderBid) => boolean) =>
    makeChange({
      send,
      async read() {
        const now = (await Profile.getBidProfile(order.id, writer.id))?.bid;
        return now && { ...now, cancel_status: now.cancel_status ?? now.canceled_status };
      },
      isDone,
    });

  const notify = async () => {
    try {
      await changeBid(
        () => Orders.notifyWriter(bid.id),
        ({ notify_sent }) => notify_sent === true,
      );
      change({ notify_sent: true });
    } catch (failure) {
      change({ notify_sent: false });
      handleError(failure);
    }
  };

  return {
    async shortlist(customer_id?: number | string) {
      const isWanted = !bid.shortlisted;
      const action = isWanted ? 'do_shortlisted' : 'remove_shortlisted';
      try {
        const reply = await changeBid(
          () => Orders.shortlistWriter(bid.id, action),
          ({ shortlisted = false }) => shortlisted === isWanted,
        );
        easeOnIOS();
        change({ shortlisted: reply?.shortlisted });
        appEvents.emit('bidShortlisted', order.id);
        sendEvent(`button_${action}_to_shortlist`, { customer_id });
      } catch (failure) {
        handleError(failure);
      }
    },

    /** Declines the bid or takes that back; resolves with the changed bid. */
    async answer(action: 'decline' | 'undecline') {
      try {
        const request = changeBid(
          () => Orders.handleBidAction(bid.id, action),
          ({ status }) => status === (action === 'decline' ? 'DECLINED' : 'OPENED'),
        );
        const reply = await during(request);
        easeOnIOS();
        // On a profile another field has the same value.
        change({ ...reply, canceled_status: reply?.cancel_status ?? null });
        appEvents.emit('getBids', order.id);
        return reply;
      } catch (failure) {
        handleError(failure);
        return undefined;
      }
    },

    /** A bid that its writer has not confirmed since the order changed cannot be hired. */
    askToConfirm() {
      const sent = ` Notification to ${writerWord} had been sent.`;
      showAlert(
        translate('ORDER_BIDDING_ITEM.NOTIY_WRITER'),
        `Bid is not available because this ${writerWord} has not checked new files or comments yet.` +
          (bid.notify_sent ? sent : ''),
        [
          { text: translate('ORDER_BIDDING_ITEM.GOT_IT') },
          ...(bid.notify_sent
            ? []
            : [
                {
                  text: translate('ORDER_BIDDING_ITEM.NOTIY_THE_WRITER'),
                  style: 'cancel' as const,
                  onPress: () => void notify(),
                },
              ]),
        ],
      );
    },

    askToCancelInvite(cancelled?: () => void) {
      const cancelInvite = async () => {
        try {
          await during(uninviteWriter(order.id, writer.id));
          change({ state: 'UNINVITED' });
          cancelled?.();
        } catch (failure) {
          handleError(failure);
        }
      };
      const yes = translate('ORDER_BIDDING_ITEM.CANCEL_INVITE');
      const question = {
        title: `${yes}?`,
        text: translate('ORDER_BIDDING_ITEM.CONFIRM_WANT_CANCEL'),
        yes,
        no: translate('ORDER_BIDDING_ITEM.CANCEL'),
      };
      confirm(question, cancelInvite);
    },

    openChat: () => openBidChat(bid, order, writer),
  };
}
