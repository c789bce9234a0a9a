import { notify } from '../notifications/notify';
import { announceBid } from '../orders/bids';
import type { BidRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { accountById, type World } from '../server/world';

type Answer = (world: World, order: OrderRow, bid: BidRow) => void;

/** Changes a bid and marks it as unread for its writer. */
function answer(world: World, bid: BidRow, changes: Partial<BidRow>): void {
  Object.assign(bid, changes, { writer_read: false });
  announceBid(world, bid, 'edit');
}

export const declineBid: Answer = (world, order, bid) => {
  if (bid.status === 'DECLINED') return;
  answer(world, bid, { status: 'DECLINED', cancel_status: 'BID_DECLINED' });
  const writer = accountById(world, bid.writerId);
  if (writer) notify(world, writer, 'BID_DECLINED', { order_id: order.id });
};

export const undeclineBid: Answer = (world, _order, bid) => {
  if (bid.status === 'DECLINED') answer(world, bid, { status: 'OPENED', cancel_status: null });
};

/** Asks the writer, once for each change of the order, to look at it again. */
export const askToConfirm: Answer = (world, { id, topic }, bid) => {
  if (bid.confirmed || bid.notify_sent) return;
  answer(world, bid, { notify_sent: true });
  const writer = accountById(world, bid.writerId);
  const params = { order_id: id, order_topic: topic ?? '' };
  if (writer) notify(world, writer, 'NOT_APPROVED_BID', params);
};
