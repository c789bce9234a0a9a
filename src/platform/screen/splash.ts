/** A browser has no splash screen. */
export const keepSplash = () => {};

/** Marks the time at which a phone would hide its splash screen, for the speed tests. */
export const hideSplash = () => void performance.mark('splash hidden');
