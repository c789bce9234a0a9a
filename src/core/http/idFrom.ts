/** The id in a link, a push or another text from outside; nothing unless it is all digits. */
export function idFrom(value: unknown): number | undefined {
  const id = /^\d{1,15}$/.test(String(value)) ? Number(value) : 0;
  return id || undefined;
}
