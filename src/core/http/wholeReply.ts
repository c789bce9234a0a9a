import { ApiError } from './apiError';

/**
 * Rejects an empty reply, or one that lacks a field, as unanswered: it must not replace a good
 * record that the app has already.
 */
export async function wholeReply<Reply extends object>(
  reading: Promise<Reply>,
  ...fields: (keyof Reply)[]
) {
  const reply = await reading;
  const known = Object.keys(reply);
  const isFilled = known.length > 0 && fields.every((name) => known.includes(String(name)));
  if (Array.isArray(reply) || !isFilled) throw new ApiError('unanswered');
  return reply;
}
