const LIMIT = 99;

/** The text of a tab's badge; nothing, and so no badge, without a count above 0. */
export function badgeText(count?: number): string | number | undefined {
  if (!count || count < 0) return undefined;
  return count > LIMIT ? `${LIMIT}+` : count;
}
