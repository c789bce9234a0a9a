import type { ApiError } from './apiError';

/**
 * The reply to a reading, unless it is empty or lacks one of these fields: that rejects as if nobody
 * had answered, so that it does not replace what is known already.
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
