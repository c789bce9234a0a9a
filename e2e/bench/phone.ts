/** How many times slower the processor of a mid-range phone is than that of this machine. */
export const SLOWDOWN = 4;
export const PHONE = { width: 390, height: 844 };
