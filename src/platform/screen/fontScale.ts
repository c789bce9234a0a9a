/** A browser scales texts by zooming the page, which the app follows as it is. */
export function fixFontScale() {}
