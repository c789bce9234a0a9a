/** The number of an id that came from outside; only decimal digits make one. */
export function idFrom(value: unknown): number | undefined {
  const id = /^\d{1,15}$/.test(String(value)) ? Number(value) : 0;
  return id || undefined;
}
