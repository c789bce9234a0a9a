import type { OwnBid } from '@/core/records/order';
import { notify } from '../notifications/notify';
import { announceOrder } from '../orders/announce';
import { announceBid } from '../orders/bids';
import { announceInvite } from '../orders/invites';
import { ownBid } from '../orders/writerSide';
import type { BidRow, InviteRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { accountById, type World } from '../server/world';

/** A writer changes a bid; its customer sees the change, all others the number of bids. */
export function changeBid(
  world: World,
  order: OrderRow,
  bid: BidRow,
  changes: Partial<BidRow>,
): OwnBid {
  Object.assign(bid, changes, { writer_read: true });
  announceBid(world, bid, 'edit');
  announceOrder(world, order);
  return ownBid(bid);
}

/** A writer turns an invitation down. */
export function declineInvite(
  world: World,
  order: OrderRow,
  invite: InviteRow,
  reason: InviteRow['reason'],
): void {
  Object.assign(invite, { state: 'DECLINED', is_read: true, reason });
  announceInvite(world, order, invite);
  const customer = accountById(world, order.customerId);
  const writer = accountById(world, invite.writerId);
  if (customer && writer) {
    const params = { nickname: writer.profile.nickname, order_id: order.id };
    notify(world, customer, 'WRITER_CANCELED_INVITATION', params);
  }
  announceOrder(world, order);
}
