import type { SocialCredentials } from '@/core/auth/signIn';
import type { SocialProvider, TwoFactorChallenge } from '@/core/records/session';
import type { User } from '@/core/records/user';

/** An account that a social provider has named and that still lacks a password. */
export interface NetSocialParams {
  provider: SocialProvider;
  socialData: SocialCredentials & {
    userInfo?: { user?: { email?: string; name?: string; avatar?: string } };
  };
}

declare module '@/core/navigation' {
  interface Routes {
    Login: undefined;
    Register: undefined;
    ForgotPassword: { provider?: string } | undefined;
    VerifyEmail: { email?: string; user: User };
    NetSocial: NetSocialParams;
    ConfirmLoginTwoFactor: TwoFactorChallenge & { type: 'login' };
    ConfirmTwoFactor: { secret_key: string };
    CheckEmail: { email: { value: string }; isPassword: true };
    CheckUserEmail: undefined;
    TermsScreen: undefined;
    PrivacyScreen: undefined;
  }
}
