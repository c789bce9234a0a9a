const BANDS = [
  [2999, '1k+'],
  [4999, '3k+'],
  [6999, '5k+'],
  [9999, '7k+'],
  [14_999, '10k+'],
] as const;

/** Shortens a large count to a range, such as "3k+". */
export function formatReviewCount(count: number | null | undefined) {
  if (typeof count !== 'number' || Number.isNaN(count)) return '0';
  if (count <= 999) return String(count);
  return BANDS.find(([most]) => count <= most)?.[1] ?? '15k+';
}
