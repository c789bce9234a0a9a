/** How long a reason may be that the writer puts into words. */
export const OWN_WORDS = { min: 20, max: 100 };
