import { Orders } from '..';
import { handleError } from '../../failures/errorHandler';
import { isRefusal } from '../../http/apiError';
import { logged } from '../../log';
import { oneByOne } from '../../saving/oneByOne';
import { Storage } from '../../storage';
import { inviteToNewOrder } from '../../writers/writerActions';

/** How many invitations and bids are read: more than an order ever gets. */
const MOST_WRITERS = 100;

const keyOf = (draftId: number) => `writers_of_draft-${draftId}`;

/** Stores the writers for whom a draft was begun, because it may be placed on another day. */
export const keepWriters = (draftId: number, writers: number[]) =>
  Storage.storeData(keyOf(draftId), writers.join());

const inTurn = oneByOne();

/**
 * Invites the stored writers, once, to the order that the draft has become, except those who
 * already have an invitation or a bid. After an unanswered request, the rest are invited when the
 * order is read again.
 */
export const inviteWriters = (orderId: number) =>
  inTurn(() => invite(orderId)).catch(logged('Invite the writers of a draft'));

async function invite(orderId: number) {
  const kept = await Storage.getData(keyOf(orderId));
  if (!kept) return;
  const lists = await Promise.all([
    Orders.getInvintations(orderId, MOST_WRITERS),
    Orders.getBids(orderId, MOST_WRITERS),
  ]);
  const known = lists.flatMap(({ objects }) => objects.map(({ executor }) => executor.id));
  for (const writer of new Set(kept.split(',').map(Number))) {
    if (known.includes(writer)) continue;
    await inviteToNewOrder(orderId, writer).catch((failure: unknown) => {
      if (!isRefusal(failure)) throw failure;
      handleError(failure);
    });
  }
  await Storage.removeData(keyOf(orderId));
}
