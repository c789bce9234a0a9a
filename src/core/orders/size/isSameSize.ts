/** The server may keep only one decimal of a size that was calculated from words. */
export const isSameSize = (one: number, other: number) => Math.abs(one - other) < 0.1;
