import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { showOrderBusy } from '@/core/orders/hire/showOrderBusy';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import type { ButtonIconKey } from '@/ui/button/ButtonIcon';
import type { ButtonColor } from '@/ui/button/buttonLook';
import { changeOwnBid } from '../changeOwnBid';

interface BidAction {
  text: string;
  color: ButtonColor;
  icon?: ButtonIconKey;
  disabled?: boolean;
  press: () => unknown;
}

async function resubmitBid(orderId: number, bidId: number) {
  const request = changeOrder(
    orderId,
    () => changeOwnBid(orderId, () => Orders.resubmitBid(bidId)),
    ({ bid }) => bid?.status === 'OPENED',
  );
  await showOrderBusy(orderId, request).then(
    () => appEvents.emit('updateOrder', orderId),
    handleError,
  );
}

function firstBidActions(order: Order, place: BidAction): BidAction[] {
  const { has_invite, invite_state, blocked } = order;
  if (blocked || !has_invite || invite_state === 'DECLINED') return [place];
  const decline: BidAction = {
    text: 'Decline invitation',
    color: 'neutral9',
    disabled: invite_state === 'CANCELED',
    press: () => navigate('PrivateDeclineScreen', { order }),
  };
  return [decline, place];
}

/** What the writer can do next; `placeMyBid` begins a first bid unless that is held back. */
export function bidActions(order: Order, isHeld: boolean, placeMyBid: () => void): BidAction[] {
  const { bid, blocked } = order;
  if (!bid) {
    return firstBidActions(order, {
      text: 'Place my bid',
      color: 'primary',
      icon: 'bag',
      disabled: isHeld || blocked,
      press: placeMyBid,
    });
  }
  if (bid.status === 'CANCELED') {
    return [{ text: 'Resubmit bid', color: 'primary', press: () => resubmitBid(order.id, bid.id) }];
  }

  const open = (type: 'edit' | 'confirm') => () => navigate('PlaceBid', { order, type });
  const cancel: BidAction = {
    text: translate('CANCEL_ORDER.CANCEL_BID'),
    color: 'neutral9',
    press: () => navigate('CancelBid', { order }),
  };
  if (bid.status === 'OPENED') {
    return bid.confirmed
      ? [cancel, { text: 'Edit my bid', color: 'neutral9', disabled: blocked, press: open('edit') }]
      : [cancel, { text: 'Confirm bid', color: 'green', press: open('confirm') }];
  }
  if (!bid.confirmed) return [cancel];
  return [{ text: 'Update bid', color: 'primary', disabled: blocked, press: open('edit') }, cancel];
}
