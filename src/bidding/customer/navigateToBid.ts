import { navigate } from '@/core/navigation';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';

/** Opens the profile of a row's writer, with the bid if there is one. */
export function navigateToBidScreen(bid: OrderBid, order: Order) {
  const { executor, is_invitation, state } = bid;
  const params = { id: executor.id, bid, currOrder: order, is_invitation };
  if (is_invitation && state !== 'APPROVED') {
    navigate('WriterOrderScreen', { ...params, invite: true });
  } else {
    navigate('BidScreen', params);
  }
}

export function navigateToInviteWritersBidding(order: Order) {
  sendEvent('button_invite_writer', { customer_id: customerId() });
  navigate('InviteWritersBidding', { order, action: 'invite_writers' });
}
