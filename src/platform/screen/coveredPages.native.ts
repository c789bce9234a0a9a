/** A phone keeps the pages below the open one as they are. */
export function keepCoveredPages() {}
