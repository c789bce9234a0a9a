/** A phone in the middle of the range: its processor is so many times slower than this one. */
export const SLOWDOWN = 4;
export const PHONE = { width: 390, height: 844 };
