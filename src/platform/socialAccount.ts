/** What a sign-in provider says of its user. */
export interface SocialAccount {
  /** Proves the user to our server. */
  accessToken: string;
  firstName?: string;
  lastName?: string;
}

/** Google sign-in needs Google's services on an Android phone. */
export class NoPlayServices extends Error {}
