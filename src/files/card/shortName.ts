const MOST_LETTERS = 30;

export function shortName(name: string) {
  // By whole characters, so that no emoji is cut in half.
  const letters = Array.from(name);
  return letters.length > MOST_LETTERS ? `${letters.slice(0, MOST_LETTERS - 1).join('')}...` : name;
}
