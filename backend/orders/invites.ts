import { openChat } from '../chats/chats';
import { notify } from '../notifications/notify';
import type { Account } from '../records/account';
import type { InviteRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { refuse } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { bidOf, hasBlocked, inviteOf } from './access';
import { tellOrder } from './announce';
import { sendBadges } from './badges';
import { bidBadges, inviteFor } from './bids';
import { listItem } from './listItem';

/** Tells the customer how an invitation stands. */
export function announceInvite(world: World, order: OrderRow, invite: InviteRow): void {
  const customer = accountById(world, order.customerId);
  if (!customer) return;
  const object = { ...inviteFor(world, customer, invite), invite_id: invite.id };
  const payload = { event: 'invite', object, badges: bidBadges(world, order.id) } as const;
  world.stream.send(customer.user.id, { stream: 'bid', payload });
}

/** Invites a writer to bid. An invitation that was canceled or declined can be sent again. */
export function inviteWriter(world: World, order: OrderRow, writer: Account): InviteRow {
  const writerId = writer.user.id;
  if (order.status !== 'BIDDING') refuse('order_closed', 'This order takes no more bids.');
  if (bidOf(world, writerId, order.id)) refuse('has_bid', 'This writer has already placed a bid.');
  if (hasBlocked(world, order, writerId)) {
    refuse('writer_blocked', 'Unblock this writer before you invite them.');
  }
  if (writer.user.state !== 'active') {
    refuse('writer_not_available', 'This writer is not available.');
  }
  const known = inviteOf(world, writerId, order.id);
  if (known?.state === 'OPENED') refuse('already_invited', 'This writer is already invited.');
  const invite: InviteRow = {
    id: known?.id ?? world.state.newId(),
    order_id: order.id,
    writerId,
    state: 'OPENED',
    is_read: false,
    create_date: new Date().toISOString(),
  };
  world.state.invites = [invite, ...world.state.invites.filter((other) => other !== known)];
  openChat(world, order.id, writerId);
  announceInvite(world, order, invite);
  // Only invited writers see a private order among the available ones.
  if (order.is_private) tellOrder(world, writer, order, 'begins');
  const object = { ...listItem(world, writer, order), invite: { state: invite.state } };
  const payload = { event: 'invite', type: 'order', object } as const;
  world.stream.send(writerId, { stream: 'order', payload });
  notify(world, writer, 'WRITER_INVITE', { customer_id: order.customerId, order_id: order.id });
  sendBadges(world, writer);
  return invite;
}
