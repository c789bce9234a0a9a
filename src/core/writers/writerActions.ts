import { appEvents } from '../live/appEvents';
import { Orders } from '../orders';
import { Profile } from '../profile';
import type { PublicProfile } from '../records/account';
import type { OrderBid } from '../records/bid';
import { makeChange } from '../saving/makeChange';
import { oneByOne } from '../saving/oneByOne';
import { customerId } from '../tracking/customerId';
import { sendEvent } from '../tracking/sendEvent';
import type { WriterMarks } from './marks';
import { Writers } from '.';

const MOST_INVITATIONS = 100;

/** A mark and its removal must reach the server in the order of the presses. */
const inTurn = oneByOne();

async function mark(writer: number, send: () => Promise<unknown>, marks: WriterMarks) {
  const isMarked = (profile: PublicProfile) =>
    Object.entries(marks).every(([name, is]) => Boolean(Reflect.get(profile, name)) === is);
  const read = () => Profile.getProfile(writer);
  await inTurn(() => makeChange({ send, read, isDone: isMarked }));
  appEvents.emit('writers:MARKED', writer, marks);
}

/** Makes a writer one of the customer's favorites, or no longer one. */
export async function toggleFavourite({ id, is_favourite: isFavourite }: PublicProfile) {
  await mark(id, () => Writers.writerFavourite(id, !isFavourite), { is_favourite: !isFavourite });
  appEvents.emit('writers:FAVOURITE');
}

export async function markBlocked(writer: number, isBlocked: boolean) {
  const action = isBlocked ? 'block-executor' : 'unblock-executor';
  await mark(writer, () => Writers.blockWriter(writer, action), { is_blocked: isBlocked });
  appEvents.emit('writers:BLOCKED');
}

export async function toggleBlocked({ id, is_blocked: isBlocked }: PublicProfile) {
  sendEvent(isBlocked ? 'button_unblock_expert' : 'button_block_expert', {
    customer_id: customerId(),
    writer_expert: String(id),
  });
  await markBlocked(id, !isBlocked);
}

const isOpenFor =
  (writer: number) =>
  ({ executor, state }: OrderBid) =>
    executor.id === writer && state === 'OPENED';

/** Sends invitations to a writer or takes them back, and tells the screens that show them. */
async function changeInvitations(
  writer: number,
  orders: readonly number[],
  invited: boolean,
  send: () => Promise<unknown>,
) {
  await makeChange({
    send,
    read: () => Promise.all(orders.map((id) => Orders.getInvintations(id, MOST_INVITATIONS))),
    isDone: (lists) => lists.every(({ objects }) => objects.some(isOpenFor(writer)) === invited),
  });
  for (const order of orders) appEvents.emit('writers:INVITED', { order, writer, invited });
}

export const inviteToOrders = (writer: number, orders: number[]) =>
  changeInvitations(writer, orders, true, () => Orders.bidInviteMore(writer, orders));

/** Invites the writer for whom an order was made. */
export const inviteToNewOrder = (order: number, writer: number) =>
  changeInvitations(writer, [order], true, () => Orders.autoInviteWriterToOrder(order, writer));

export async function inviteWriter(order: number, writer: number) {
  await changeInvitations(writer, [order], true, () => Orders.bidInvite(order, writer, 'invite'));
  sendEvent('button_invite', { writer_expert: String(writer), customer_id: customerId() });
}

export async function uninviteWriter(order: number, writer: number) {
  await changeInvitations(writer, [order], false, () =>
    Orders.bidInvite(order, writer, 'uninvite'),
  );
  appEvents.emit('getBids', order);
}
