/** What a sign-in provider says of its user. */
export interface SocialAccount {
  /** Proves the user to our server. */
  accessToken: string;
  firstName?: string;
  lastName?: string;
}

/** The provider's own page is open already. */
export class SignInUnderWay extends Error {}

/** Google sign-in needs Google's services on an Android phone. */
export class NoPlayServices extends Error {}

/** An iPhone app gets no account from Facebook unless its user allows tracking. */
export class NoTrackingConsent extends Error {}
