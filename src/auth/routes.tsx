import type { SocialCredentials } from '@/core/auth/signIn';
import { AppConfig } from '@/core/config';
import type { SocialProvider, TwoFactorChallenge } from '@/core/records/session';
import type { User } from '@/core/records/user';
import { translate } from '@/core/texts';
import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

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

const coming = () => import('@/ui/ComingScreen');
const titled = (title: () => string) => ({ load: coming, options: () => ({ title: title() }) });

/** Open to visitors and, since paying asks for consent too, to signed-in users. */
const legalRoutes = defineRoutes({
  TermsScreen: { load: coming, options: () => ({ title: 'Terms & Conditions', ...modalOnIOS }) },
  PrivacyScreen: { load: coming, options: () => ({ title: 'Privacy Policy', ...modalOnIOS }) },
});

/** The screens before signing in. */
export const signInRoutes = {
  ...defineRoutes({
    Welcome: { load: coming, options: () => ({ headerShown: false }) },
    Login: titled(() => translate('AUTH.LOG_INTO', { product: AppConfig.projectName })),
    Register: titled(() => translate('AUTH.SIGN_UP_FREE')),
    ForgotPassword: titled(() => translate('AUTH.FORGOT_PASSWORD')),
    VerifyEmail: titled(() => translate('AUTH.VERIFY_EMAIL')),
    NetSocial: titled(() => 'Create a password'),
    ConfirmLoginTwoFactor: titled(() => translate('AUTH.TWO_AUTH.VERIFICATION_CODE')),
    CheckEmail: titled(() => translate('AUTH.CHECK_EMAIL')),
  }),
  ...legalRoutes,
};

/** The screens of this feature that lie over the signed-in shell. */
export const authRoutes = {
  ...defineRoutes({
    ConfirmTwoFactor: titled(() => 'Enter confirmation code'),
    CheckUserEmail: titled(() => ''),
  }),
  ...legalRoutes,
};
