/** A browser has no splash screen. */
export const keepSplash = () => {};

/** Marks when a phone would show the app: what lies under the splash screen is not seen. */
export const hideSplash = () => void performance.mark('splash hidden');
