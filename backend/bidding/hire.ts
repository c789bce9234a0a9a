import type { HirePreview, HireResult } from '@/core/records/bid';
import { openChat } from '../chats/chats';
import { tellLists } from '../chats/listItem';
import { balanceOf } from '../money/balance';
import { notify } from '../notifications/notify';
import { hasBlocked } from '../orders/access';
import { announceOrder } from '../orders/announce';
import { announceBid } from '../orders/bids';
import { closeBids, setStatus } from '../orders/changes';
import { moveMoney } from '../orders/moveMoney';
import type { Account } from '../records/account';
import type { BidRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { refuse } from '../server/refusal';
import { accountById, type World } from '../server/world';

export function hirePreview(customer: Account, { price }: BidRow): HirePreview {
  const customer_balance = balanceOf(customer);
  return {
    status: customer_balance >= price,
    contract_total_amount: price,
    amount_to_deposit: Math.max(0, price - customer_balance),
    customer_balance,
  };
}

/** Refuses a hire when the order, the bid or the writer is not available. */
export function checkHire(world: World, order: OrderRow, bid: BidRow): void {
  if (order.status !== 'BIDDING') refuse('order_closed', 'Nobody can be hired for this order.');
  if (bid.status !== 'OPENED') refuse('bid_closed', 'This bid is no longer open.');
  if (!bid.confirmed) {
    refuse('bid_not_confirmed', 'The writer has not confirmed this bid since the order changed.');
  }
  if (hasBlocked(world, order, bid.writerId)) {
    refuse('writer_blocked', 'Unblock this writer before you hire them.');
  }
  if (accountById(world, bid.writerId)?.user.state !== 'active') {
    refuse('writer_not_available', 'This writer is not available.');
  }
}

/** Begins the contract: the price goes from the customer's balance to the order. */
export function hire(world: World, customer: Account, order: OrderRow, bid: BidRow): HireResult {
  const isFirst = !world.state.orders.some(
    ({ id, customerId, contract }) =>
      customerId === customer.user.id && contract !== null && id !== order.id,
  );
  checkHire(world, order, bid);
  if (!hirePreview(customer, bid).status) {
    refuse('not_enough_funds', 'Your balance does not cover this contract.');
  }
  order.contract = {
    writerId: bid.writerId,
    share: bid.percent,
    created: new Date().toISOString(),
    completed: null,
    moves: [],
  };
  moveMoney(world, order, 'price', bid.price);
  setStatus(order, customer, 'IN_PROGRESS');
  closeBids(world, order);
  announceBid(world, bid, 'edit');
  const writer = accountById(world, bid.writerId);
  if (writer) {
    tellLists(world, openChat(world, order.id, bid.writerId));
    notify(world, writer, 'BID_WAS_ACCEPTED', {
      bid_total: bid.price,
      order_id: order.id,
      order_topic: order.topic ?? '',
    });
  }
  announceOrder(world, order, 'ends');
  return { order: order.id, price: bid.price, first_order: isFirst };
}
