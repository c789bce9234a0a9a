import type { Writer } from '@/core/records/writer';

/** Very bad and very good writers are marked as such together with the review. */
export function markFor(
  rating: number,
  { is_blocked, is_favourite }: Pick<Writer, 'is_blocked' | 'is_favourite'>,
) {
  if (is_favourite) return undefined;
  if (rating < 3) return is_blocked ? undefined : 'blocked';
  return rating > 3 ? 'favourite' : undefined;
}
