const MOST_LETTERS = 30;
/** How many letters are kept at the end, for the extension and the number of a version. */
const ENDING = 12;

/** A file's name; a long one is cut in the middle. */
export function shortName(name: string) {
  // By whole characters, so that no emoji is cut in half.
  const letters = Array.from(name);
  if (letters.length <= MOST_LETTERS) return name;
  const start = letters.slice(0, MOST_LETTERS - 1 - ENDING);
  return `${start.join('')}...${letters.slice(-ENDING).join('')}`;
}
