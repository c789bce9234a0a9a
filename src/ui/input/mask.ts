const PLACES = /\[9+\]|[^[\]]/g;

/**
 * Writes the digits of a text into a mask such as "[99]/[99]". Each pair of brackets takes as many
 * digits as it has nines. What is between them is added once a digit follows, or when it is typed.
 */
export function fitMask(text: string, mask: string) {
  let digits = text.replace(/\D/g, '');
  let fitted = '';
  for (const place of mask.match(PLACES) ?? []) {
    if (!digits) return text.endsWith(place) ? fitted + place : fitted;
    const size = place.startsWith('[') ? place.length - 2 : 0;
    fitted += size ? digits.slice(0, size) : place;
    digits = digits.slice(size);
  }
  return fitted;
}
