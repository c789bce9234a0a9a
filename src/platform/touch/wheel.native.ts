/** A phone has no wheel. */
export const passWheel = undefined;
