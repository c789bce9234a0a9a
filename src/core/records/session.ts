/** How the social sign-in providers are named in paths. */
export type SocialProvider = 'google-oauth2' | 'facebook' | 'apple-id';

export interface TokenPair {
  access_token: string;
  refresh_token: string;
}

/** The reply to a sign-in that still needs a code. */
export interface TwoFactorChallenge {
  token: string;
  is_sms_otp_allow: boolean;
}

export type SignInReply = TokenPair | TwoFactorChallenge;
export type SignUpReply = (TokenPair & { new_user: boolean }) | TwoFactorChallenge;
export type SocialSignInReply = (TokenPair & { is_new: boolean }) | TwoFactorChallenge;

/** One device on which the account is signed in. */
export interface WebSession {
  session_key: string;
  device: string;
  current: boolean;
  ip: string;
  last_activity: string;
}

/** Where the user heard of the service. */
export interface SurveyAnswer {
  source: string;
  source_comment?: string;
}

export interface DeactivateReason {
  value: number;
  title: string;
}
