import { Orders } from '..';
import { handleError } from '../../failures/errorHandler';
import { logged } from '../../log';
import { Storage } from '../../storage';
import { inviteToNewOrder } from '../../writers/writerActions';

/** More than anybody invites, or gets bids from. */
const MOST_WRITERS = 100;

const keyOf = (draftId: number) => `writers_of_draft-${draftId}`;

/** Keeps whom a draft was begun for. It may be placed another day. */
export const keepWriters = (draftId: number, writers: number[]) =>
  Storage.storeData(keyOf(draftId), writers.join());

/** Invites them, once, to the order that the draft has become, but for those who know it already. */
export async function inviteWriters(orderId: number, known: number[] = []) {
  const kept = await Storage.getData(keyOf(orderId));
  if (!kept) return;
  await Storage.removeData(keyOf(orderId));
  for (const writer of new Set(kept.split(',').map(Number))) {
    if (!known.includes(writer)) inviteToNewOrder(orderId, writer).catch(handleError);
  }
}

/**
 * The same when nobody has heard that it was placed: they may have declined since, or found the order
 * themselves.
 */
export async function inviteForgotten(orderId: number) {
  if (!(await Storage.getData(keyOf(orderId)))) return;
  const lists = await Promise.all([
    Orders.getInvintations(orderId, MOST_WRITERS),
    Orders.getBids(orderId, MOST_WRITERS),
  ]).catch(logged('Read who knows an order'));
  if (!lists) return;
  const known = lists.flatMap(({ objects }) => objects.map(({ executor }) => executor.id));
  await inviteWriters(orderId, known);
}
