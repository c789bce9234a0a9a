import type { OrderState } from '@/core/records/orderState';
import { notify } from '../notifications/notify';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { accountById, type World } from '../server/world';
import { announceBid } from './bids';

export function setStatus(row: OrderRow, by: Account, status: OrderState): void {
  row.status = status;
  row.status_change_date = new Date().toISOString();
  row.changedBy = by.user.id;
}

/** The order has changed, so every writer has to confirm their bid. */
export function unconfirmBids(world: World, { id, status }: OrderRow): void {
  if (status !== 'BIDDING') return;
  for (const bid of world.state.bids) {
    if (bid.order_id !== id || bid.status !== 'OPENED' || !bid.confirmed) continue;
    Object.assign(bid, { confirmed: false, notify_sent: false, writer_read: false });
    announceBid(world, bid, 'edit');
    const writer = accountById(world, bid.writerId);
    if (writer) notify(world, writer, 'BIDDING_ORDER_UPDATE', { order_id: id });
  }
}

/** Ends all open bids and invitations of an order that takes no more bids. */
export function closeBids(world: World, { id, contract }: OrderRow): void {
  for (const bid of world.state.bids) {
    if (bid.order_id !== id || bid.status !== 'OPENED') continue;
    if (bid.writerId === contract?.writerId) continue;
    Object.assign(bid, { status: 'CANCELED', cancel_status: 'ORDER_CANCELED' });
    announceBid(world, bid, 'edit');
  }
  for (const invite of world.state.invites) {
    if (invite.order_id === id && invite.state === 'OPENED') invite.state = 'CANCELED';
  }
}
