/** The marks that customers give to a chat. */
export const emojis = [
  { value: 1, name: 'Terrible', emoji: '\u{1F621}' },
  { value: 2, name: 'Poor', emoji: '\u2639\uFE0F' },
  { value: 3, name: 'Fair', emoji: '\u{1F610}' },
  { value: 4, name: 'Good', emoji: '\u{1F642}' },
  { value: 5, name: 'Excellent', emoji: '\u{1F929}' },
] as const;

const NEUTRAL = emojis[2].emoji;

/** The averages that each mark stands for, both ends included. */
const RANGES = [
  [2, 2.9],
  [3, 3.9],
  [4, 4.9],
  [5, 5],
] as const;

function markOf(rate: number | null) {
  if (Number(rate) < 1.9) return emojis[0];
  const place = RANGES.findIndex(([from, to]) => Number(rate) >= from && Number(rate) <= to);
  return emojis[place + 1 || emojis.length];
}

/** The face of an average mark, or its name. Between two marks there is only the neutral face. */
export function emojisValue(rate: number | null | undefined, emoji = true): string {
  const mark = rate === undefined ? undefined : markOf(rate);
  if (!mark) return NEUTRAL;
  return emoji ? mark.emoji : mark.name;
}
