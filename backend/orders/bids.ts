import type { BidBadges, BidCancelStatus, InvitationState, OrderBid } from '@/core/records/bid';
import { writerFor } from '../accounts/writers';
import { openChat, unreadIn } from '../chats/chats';
import type { Account } from '../records/account';
import type { BidRow, InviteRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { notFound } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { bidOf, inviteOf } from './access';
import { sendBadges } from './badges';
import { declineReason } from './bidReasons';
import { ownBid, shareOf } from './writerSide';

const executorOf = (world: World, customer: Account, writerId: number) =>
  writerFor(world, customer, accountById(world, writerId) ?? notFound('This writer'));

/** A bid as the customer of its order sees it. */
export function bidFor(world: World, customer: Account, bid: BidRow): OrderBid {
  const { writerId, order_id } = bid;
  const chat = openChat(world, order_id, writerId);
  return {
    ...ownBid(bid),
    executor: executorOf(world, customer, writerId),
    chat_info: { id: chat.id, unread_messages: unreadIn(chat, customer.user.id) },
    invite_state: inviteOf(world, writerId, order_id)?.state ?? null,
  };
}

/** The `cancel_status` of an invitation that was declined or canceled. */
const STOPPED: Partial<Record<InvitationState, BidCancelStatus>> = {
  DECLINED: 'DECLINED',
  CANCELED: 'CANCELED',
};

/** An invitation as the customer sees it, with the bid that answered it. */
export function inviteFor(world: World, customer: Account, invite: InviteRow) {
  const { writerId, reason, ...fields } = invite;
  const bid = bidOf(world, writerId, invite.order_id);
  const chat = openChat(world, invite.order_id, writerId);
  return {
    ...fields,
    cancel_status: STOPPED[fields.state] ?? null,
    decline_reason_code: reason ? declineReason(reason.code, reason.text) : null,
    executor: executorOf(world, customer, writerId),
    chat_info: { id: chat.id, unread_messages: unreadIn(chat, customer.user.id) },
    bid: bid ? ownBid(bid) : null,
  };
}

export function bidBadges({ state }: World, orderId: number): BidBadges {
  const bids = state.bids.filter(({ order_id }) => order_id === orderId);
  return {
    unread: bids.filter(({ read, status }) => !read && status === 'OPENED').length,
    shortlisted: bids.filter(({ shortlisted }) => shortlisted).length,
    invitations: state.invites.filter(({ order_id }) => order_id === orderId).length,
  };
}

/** Sends the state of a bid to the phones of the order's customer. */
export function tellCustomer(world: World, bid: BidRow, event: 'new' | 'edit' | 'bid_badge'): void {
  const order = world.state.orders.find(({ id }) => id === bid.order_id);
  const customer = order && accountById(world, order.customerId);
  if (!customer) return;
  const payload = {
    event,
    object: bidFor(world, customer, bid),
    badges: bidBadges(world, order.id),
  };
  world.stream.send(customer.user.id, { stream: 'bid', payload });
  sendBadges(world, customer);
}

/** Tells both sides of a bid how it stands. */
export function announceBid(world: World, bid: BidRow, event: 'new' | 'edit'): void {
  const writer = accountById(world, bid.writerId);
  if (!writer) return;
  tellCustomer(world, bid, event);
  world.stream.send(writer.user.id, { stream: 'bid', payload: { event, object: ownBid(bid) } });
  sendBadges(world, writer);
}

/** Places a bid of a writer; the price is in cents. */
export function placeBid(world: World, order: OrderRow, writer: Account, price: number): BidRow {
  const bid: BidRow = {
    id: world.state.newId(),
    order_id: order.id,
    writerId: writer.user.id,
    price,
    percent: shareOf(writer),
    status: 'OPENED',
    cancel_status: null,
    decline_reason_code: null,
    confirmed: true,
    notify_sent: false,
    shortlisted: false,
    read: false,
    writer_read: true,
    create_date: new Date().toISOString(),
  };
  world.state.bids.unshift(bid);
  const invite = inviteOf(world, bid.writerId, order.id);
  if (invite) invite.state = 'APPROVED';
  openChat(world, order.id, bid.writerId);
  announceBid(world, bid, 'new');
  return bid;
}
