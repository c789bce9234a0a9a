import type { ShownMessage } from './ShownMessage';

type Messages = readonly ShownMessage[];

/** Whether a message of the server is the one that is held: by its own id, or by the client's. */
export const isSameMessage = (
  held: ShownMessage,
  { id, front_id }: Pick<ShownMessage, 'id' | 'front_id'>,
) => held.id === id || (Boolean(front_id) && held._id === front_id);

/**
 * Puts the newest page of the history in its place among the messages held, newest first. What was
 * sent from here and not confirmed stays, and so does what arrived while the page was on its way.
 * Earlier messages stay as well, unless the page does not reach back to them: a gap would lie between.
 */
export function withNewestPage(held: Messages, page: Messages, heardUpTo = Infinity) {
  const newest = page[0]?.id ?? 0;
  const oldest = page.at(-1)?.id ?? 0;
  const names = new Set(page.flatMap(({ id, front_id }) => [id, front_id]));
  const known = new Map<unknown, ShownMessage['_id']>(
    held.map((message) => [message.id ?? message._id, message._id]),
  );

  const unsent = held.filter(({ id, _id }) => id === undefined && !names.has(String(_id)));
  const stored = held.filter(({ id }) => id !== undefined);
  const later = stored.filter(({ id = 0 }) => id > newest);
  const earlier = stored.filter(({ id = 0 }) => id < oldest);
  // Messages that came after a gap do not prove that none is missing before them.
  const isAttached = stored.some(({ id = 0 }) => id >= oldest && id <= heardUpTo);
  // A message keeps the id that its row was drawn with.
  const renamed = page.map((message) => ({
    ...message,
    _id: known.get(message.id) ?? known.get(message.front_id) ?? message._id,
  }));
  const messages = [...unsent, ...later, ...renamed, ...(isAttached ? earlier : [])];
  return { messages, isAttached };
}
