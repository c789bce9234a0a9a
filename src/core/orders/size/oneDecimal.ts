/** A size with at most one decimal place; the rest is cut off. 2.75 is "2.7" and 3 is "3". */
export function oneDecimal(size: number) {
  // In floating point 64.1 × 10 is slightly less than 641.
  const tenths = Math.floor(Number((size * 10).toFixed(6)));
  return String(tenths / 10);
}
