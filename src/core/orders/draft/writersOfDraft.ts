import { Storage } from '../../storage';

const keyOf = (draftId: number) => `writers_of_draft-${draftId}`;

/** Keeps whom a draft was begun for. It may be placed another day. */
export const keepWriters = (draftId: number, writers: number[]) =>
  Storage.storeData(keyOf(draftId), writers.join());

/** Hands them out, once: they are invited to the order. */
export async function takeWriters(draftId: number) {
  const kept = await Storage.getData(keyOf(draftId));
  if (!kept) return [];
  await Storage.removeData(keyOf(draftId));
  return kept.split(',').map(Number);
}
