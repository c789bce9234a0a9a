/** The drafts whose forms are open, also under a page that covers them. */
export const shownDrafts = new Set<{ readonly id?: number }>();
