/** The length of a reason in the writer's own words. */
export const OWN_WORDS = { min: 20, max: 100 };
