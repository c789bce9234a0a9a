import type { Writer } from '@/core/records/writer';

/** What a rating suggests: blocking the writer, or adding them to the favorites. */
export function markFor(
  rating: number,
  { is_blocked, is_favourite }: Pick<Writer, 'is_blocked' | 'is_favourite'>,
) {
  if (is_favourite) return undefined;
  if (rating < 3) return is_blocked ? undefined : 'blocked';
  return rating > 3 ? 'favourite' : undefined;
}
