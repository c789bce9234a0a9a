/** The server may keep one decimal of a size that was worked out from words. */
export const isSameSize = (one: number, other: number) => Math.abs(one - other) < 0.1;
