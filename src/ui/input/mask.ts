const GROUP = /\[9+\]|[^[\]]/g;

/**
 * Fits a text into a mask such as "[9999999].[99]": brackets hold up to so many digits, everything
 * else stands for itself and is written as soon as a digit follows, or when it is typed.
 */
export function fitMask(text: string, mask: string) {
  const places = mask.match(GROUP) ?? [];
  let rest = text.replace(/^\D+/, '');
  let fitted = '';
  for (const place of places) {
    if (!rest) break;
    if (place.startsWith('[')) {
      const digits = rest.match(/^\d*/)?.[0].slice(0, place.length - 2) ?? '';
      fitted += digits;
      rest = rest.slice(digits.length);
    } else {
      rest = rest.replace(/^\D+/, '');
      fitted += place;
    }
  }
  return fitted;
}
