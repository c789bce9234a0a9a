import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { modalOnIOS } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';
import { WelcomeScreen } from './welcome/WelcomeScreen';

const twoFactor = () => import('./code/ConfirmTwoFactor');

/** Open to visitors and, since paying asks for consent too, to signed-in users. */
const legalRoutes = defineRoutes({
  TermsScreen: {
    load: () => import('./legal/TermsScreen'),
    options: () => ({ title: 'Terms & Conditions', ...modalOnIOS }),
  },
  PrivacyScreen: {
    load: () => import('./legal/PrivacyScreen'),
    options: () => ({ title: translate('PRIVACY_LINKS.PRIVACY_POLICY'), ...modalOnIOS }),
  },
});

/** The screens before signing in. */
export const signInRoutes = {
  // The app starts on it, so it does not wait to be loaded.
  Welcome: { component: WelcomeScreen, options: () => ({ headerShown: false }) },
  ...defineRoutes({
    Login: {
      load: () => import('./form/LoginScreen'),
      options: () => ({
        title: translate('AUTH.LOG_INTO', { product: AppConfig.projectName }),
        headerShown: false,
      }),
    },
    Register: {
      load: () => import('./form/RegisterScreen'),
      options: () => ({ title: translate('AUTH.SIGN_UP_FREE'), headerShown: false }),
    },
    ForgotPassword: {
      load: () => import('./mail/ForgotPasswordScreen'),
      options: () => ({ title: translate('AUTH.FORGOT_PASSWORD') }),
    },
    CheckEmail: {
      load: () => import('./mail/CheckEmailScreen'),
      options: () => ({ title: translate('AUTH.CHECK_EMAIL') }),
    },
    VerifyEmail: {
      load: () => import('./mail/VerifyEmailScreen'),
      options: () => ({ title: translate('AUTH.VERIFY_EMAIL') }),
    },
    NetSocial: {
      load: () => import('./password/NetSocialScreen'),
      options: () => ({ title: 'Create a password' }),
    },
    ConfirmLoginTwoFactor: {
      load: twoFactor,
      options: () => ({ title: translate('AUTH.TWO_AUTH.VERIFICATION_CODE') }),
    },
  }),
  ...legalRoutes,
};

/** The screens of this feature that open above the tabs. */
export const authRoutes = {
  ...defineRoutes({
    ConfirmTwoFactor: {
      load: twoFactor,
      options: () => ({ title: 'Enter confirmation code' }),
    },
    CheckUserEmail: {
      load: () => import('./mail/CheckUserEmail'),
      options: () => ({ title: '' }),
    },
  }),
  ...legalRoutes,
};
