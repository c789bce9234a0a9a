const DAY_MS = 86_400_000;

/** Seeded records stay recent whenever the server starts. */
export function daysAgo(days: number): string {
  return new Date(Date.now() - days * DAY_MS).toISOString();
}
