import { appEvents } from '@/core/live/appEvents';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { isIOS } from '@/core/isIOS';
import type { OrderBid } from '@/core/records/bid';
import { sendEvent } from '@/core/tracking/sendEvent';
import { translate } from '@/core/texts';
import { Orders } from '@/orders/Orders';
import { showAlert } from '@/platform/alert';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** A bid was put on the customer's shortlist or taken off it. */
    bidShortlisted: [];
    /** The bids of an order have changed. */
    getBids: [];
  }
}

interface HeldBid {
  bid: OrderBid;
  orderId: number;
  writerId: number;
  change: (fields: Partial<OrderBid>) => void;
  undeclined: () => void;
}

const writerWord = isIOS ? 'expert' : 'writer';

/** What a customer does with a bid or an invitation. Failures are told and change nothing. */
export function useBidActions({ bid, orderId, writerId, change, undeclined }: HeldBid) {
  const notify = async () => {
    try {
      await Orders.notifyWriter(bid.id);
      change({ notify_sent: true });
    } catch (failure) {
      handleError(failure);
    }
  };

  const cancelInvite = async () => {
    try {
      await Orders.bidInvite(orderId, writerId, 'uninvite');
      change({ state: 'UNINVITED' });
      appEvents.emit('getBids');
    } catch (failure) {
      handleError(failure);
    }
  };

  return {
    shortlist: async () => {
      const action = bid.shortlisted ? 'remove_shortlisted' : 'do_shortlisted';
      try {
        const reply = await Orders.shortlistWriter(bid.id, action);
        easeOnIOS();
        change({ shortlisted: reply?.shortlisted });
        appEvents.emit('bidShortlisted');
        sendEvent(`button_${action}_to_shortlist`, { customer_id: Auth.currentUserValue?.id });
      } catch (failure) {
        handleError(failure);
      }
    },

    /** A bid that its writer has not confirmed since the order changed cannot be hired. */
    askToConfirm: () => {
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

    askToCancelInvite: () => {
      const cancel = translate('ORDER_BIDDING_ITEM.CANCEL_INVITE');
      showAlert(`${cancel}?`, translate('ORDER_BIDDING_ITEM.CONFIRM_WANT_CANCEL'), [
        { text: translate('ORDER_BIDDING_ITEM.CANCEL'), style: 'cancel' },
        { text: cancel, onPress: () => void cancelInvite() },
      ]);
    },

    undoDecline: async () => {
      try {
        const reply = await Orders.handleBidAction(bid.id, 'undecline');
        change({ ...reply, canceled_status: null });
        appEvents.emit('getBids');
        undeclined();
      } catch (failure) {
        handleError(failure);
      }
    },
  };
}
