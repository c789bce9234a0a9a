/** A text of more than `most` characters, cut to the first `kept` of them. */
export function shortened(text: string, most: number, kept = most - 1) {
  // By whole characters, so that no emoji is cut in half.
  const characters = Array.from(text);
  return characters.length > most ? `${characters.slice(0, kept).join('')}...` : text;
}
