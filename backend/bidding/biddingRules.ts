import { dollars } from '../money/receipt';
import { bidOf, inviteOf } from '../orders/access';
import { isLimitReached } from '../orders/biddingLimit';
import { priceOf } from '../orders/promocodes';
import { writerSide } from '../orders/writerSide';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { refuse, refuseField } from '../server/refusal';
import type { World } from '../server/world';

const MOST_CENTS = 1_000_000;

/** A bid must lie between the price that the customer was told and a fixed maximum. */
export function checkPrice(world: World, order: OrderRow, price: number): void {
  const least = priceOf(world, order).price;
  if (price < least) refuseField('price', `The lowest price for this order is ${dollars(least)}.`);
  if (price > MOST_CENTS) refuseField('price', `The highest price is ${dollars(MOST_CENTS)}.`);
}

export function checkOpen({ status }: OrderRow): void {
  if (status !== 'BIDDING') refuse('order_closed', 'This order takes no more bids.');
}

export function checkNotBlocked(world: World, order: OrderRow, writer: Account): void {
  if (writerSide(world, writer, order).blocked) {
    refuse('writer_blocked', 'Customer has blocked you. You can’t place a bid for this order.');
  }
}

/** Invited and favorite writers may always bid. */
export function isWelcome(world: World, order: OrderRow, writer: Account): boolean {
  const invite = inviteOf(world, writer.user.id, order.id);
  const isInvited = invite !== undefined && invite.state !== 'CANCELED';
  return isInvited || (writerSide(world, writer, order).is_favourite ?? false);
}

/** Refuses if the writer may not place a first bid on the order now. */
export function checkNewBid(world: World, order: OrderRow, writer: Account): void {
  checkOpen(order);
  checkNotBlocked(world, order, writer);
  if (bidOf(world, writer.user.id, order.id)) {
    refuse('has_bid', 'You have already placed a bid on this order.');
  }
  const { time_counter } = writerSide(world, writer, order);
  const isCounted = world.state.featureFlags.bid_creation_limit_timers;
  if (isCounted && time_counter && Date.parse(time_counter) > Date.now()) {
    refuse('bids_not_open', 'Bids will open after the timer expires.');
  }
  if (isLimitReached(writer) && !isWelcome(world, order, writer)) {
    refuse('bidding_limit', 'Your bidding limit is reached. Please wait until it is restored.');
  }
}
