import { appEvents } from '../live/appEvents';
import type { PublicProfile } from '../records/account';
import { customerId } from '../tracking/customerId';
import { sendEvent } from '../tracking/sendEvent';
import { Orders } from '../orders';
import { Writers } from '.';

/** Makes a writer one of the customer's favourites, or no longer one. */
export async function toggleFavourite({ id, is_favourite: isFavourite }: PublicProfile) {
  await Writers.writerFavourite(id, !isFavourite);
  appEvents.emit('writers:MARKED', id, { is_favourite: !isFavourite });
  appEvents.emit('writers:FAVOURITE');
}

/** Shuts a writer out, or lets him in again. */
export async function markBlocked(writer: number, isBlocked: boolean) {
  await Writers.blockWriter(writer, isBlocked ? 'block-executor' : 'unblock-executor');
  appEvents.emit('writers:MARKED', writer, { is_blocked: isBlocked });
  appEvents.emit('writers:BLOCKED');
}

export async function toggleBlocked({ id, is_blocked: isBlocked }: PublicProfile) {
  sendEvent(isBlocked ? 'button_unblock_expert' : 'button_block_expert', {
    customer_id: customerId(),
    writer_expert: String(id),
  });
  await markBlocked(id, !isBlocked);
}

export async function inviteWriter(order: number, writer: number) {
  await Orders.bidInvite(order, writer, 'invite');
  appEvents.emit('writers:INVITED', { order, writer, invited: true });
  sendEvent('button_invite', { writer_expert: String(writer), customer_id: customerId() });
}

/** Takes an invitation back. */
export async function uninviteWriter(order: number, writer: number) {
  await Orders.bidInvite(order, writer, 'uninvite');
  appEvents.emit('writers:INVITED', { order, writer, invited: false });
  appEvents.emit('getBids');
}
