/** The time of day in a time zone, or on this phone; nothing for an unknown zone. */
export function localTime(
  timeZone: string | null | undefined,
  is12Hours: boolean,
  now = new Date(),
) {
  const options = { hour: 'numeric', minute: 'numeric', hour12: false } as const;
  let text: string;
  try {
    text = new Intl.DateTimeFormat('en-US', {
      ...options,
      timeZone: timeZone ?? undefined,
    }).format(now);
  } catch {
    return undefined;
  }
  // Only the numbers are used: phones format the rest differently. Midnight may come as 24.
  const [hours = 0, minutes = 0] = (text.match(/\d+/g) ?? []).map(Number);
  const hour = hours % 24;
  const minute = String(minutes).padStart(2, '0');
  if (!is12Hours) return `${String(hour).padStart(2, '0')}:${minute}`;
  return `${hour % 12 || 12}:${minute} ${hour < 12 ? 'AM' : 'PM'}`;
}
