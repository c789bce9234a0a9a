import { handleError } from '../../failures/errorHandler';
import { Storage } from '../../storage';
import { inviteToNewOrder } from '../../writers/writerActions';

const keyOf = (draftId: number) => `writers_of_draft-${draftId}`;

/** Keeps whom a draft was begun for. It may be placed another day. */
export const keepWriters = (draftId: number, writers: number[]) =>
  Storage.storeData(keyOf(draftId), writers.join());

/** Invites them, once, to the order that the draft has become. */
export async function inviteWriters(orderId: number) {
  const kept = await Storage.getData(keyOf(orderId));
  if (!kept) return;
  await Storage.removeData(keyOf(orderId));
  for (const writer of new Set(kept.split(',').map(Number))) {
    inviteToNewOrder(orderId, writer).catch(handleError);
  }
}
