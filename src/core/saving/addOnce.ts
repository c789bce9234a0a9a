import { makeChange } from './makeChange';

/**
 * Adds something that must not exist twice. An earlier try may have arrived without an answer, so it
 * is looked for before it is sent.
 */
export const addOnce = async <Reply, Found>(
  send: () => Promise<Reply>,
  find: () => Promise<Found | undefined>,
) => (await find()) ?? makeChange({ send, read: find, isDone: () => true });
