import type { ApiError } from './apiError';

/**
 * Rejects an empty reply, or one that lacks a field, as if no answer had come: it must not replace
 * a good record that the app has already.
 */
export async function wholeReply<Reply extends object>(
  reading: Promise<Reply | undefined>,
  ...fields: (keyof Reply)[]
) {
  const reply = await reading;
  if (reply === undefined) return undefined;
  const known = Object.keys(reply);
  const isFilled = known.length > 0 && fields.every((name) => known.includes(String(name)));
  if (Array.isArray(reply) || !isFilled) throw {} satisfies ApiError;
  return reply;
}
