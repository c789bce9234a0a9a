/** All bids, the shortlisted ones, the invitations. */
export type BidsTab = 0 | 1 | 2;

export const ALL = 0;
export const SHORTLISTED = 1;
export const INVITATIONS = 2;

export const BY_RATING = 'rating';
export const LATEST_INVITES = 'latest_invites';

/** How the rows of a tab are sorted before anybody has chosen. */
export const usualSort = (tab: BidsTab) => (tab === INVITATIONS ? LATEST_INVITES : BY_RATING);
