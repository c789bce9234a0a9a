import type { OrderStreamPayload } from '@/core/records/frames';
import { followOrder } from '../chats/messages';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { accountById, type World } from '../server/world';
import { bidOf, canSee, isParty } from './access';
import { sendBadges } from './badges';
import { listItem } from './listItem';
import { markOf } from './marks';

const isConnected = ({ stream }: World, { user }: Account) => stream.connections(user.id) > 0;

const writersOnline = (world: World) =>
  world.state.accounts.filter(
    (account) => account.user.role === 'writer' && isConnected(world, account),
  );

function send(world: World, { user }: Account, payload: OrderStreamPayload): void {
  world.stream.send(user.id, { stream: 'order', payload: { type: 'order', ...payload } });
}

/** Removes an order that is no longer offered from the lists of a writer. */
function withdraw(world: World, writer: Account, { id }: OrderRow): void {
  send(world, writer, { event: 'canceled', object: { id, is_list_hidden: true } });
  if (markOf(world, writer.user.id, id).saved) {
    send(world, writer, { event: 'remove_from_saved', order_id: id });
  }
}

type Offer = 'begins' | 'ends';

/** Sends an order to one user. `offer` is set if it has just been offered or withdrawn. */
export function tellOrder(world: World, person: Account, row: OrderRow, offer?: Offer): void {
  const isOffered = row.status === 'BIDDING' && canSee(world, person, row);
  if (isParty(person, row) || isOffered) {
    // Writers who have bid on the order see it among their bids.
    const { id } = person.user;
    const isNew = offer === 'begins' && id !== row.customerId && !bidOf(world, id, row.id);
    const state = isNew && { state: 'available' };
    send(world, person, { event: 'new', ...state, object: listItem(world, person, row) });
  } else if (offer === 'ends') {
    withdraw(world, person, row);
  }
  sendBadges(world, person);
}

/** Sends an order to its customer and to all writers who are online and may see it. */
export function announceOrder(world: World, row: OrderRow, offer?: Offer): void {
  followOrder(world, row);
  const customer = accountById(world, row.customerId);
  const people = [...(customer ? [customer] : []), ...writersOnline(world)];
  for (const person of people.filter((one) => isConnected(world, one))) {
    tellOrder(world, person, row, offer);
  }
}
