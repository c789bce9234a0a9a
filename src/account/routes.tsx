import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { modalOnIOS, slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    Account: { screen: string } | undefined;
    AccountScreen: undefined;
    Notifications: undefined;
    NotificationsList: undefined;
    NotificationSettings: { tab?: string } | undefined;
    PasswordChangeScreen: { email_token: string };
    BiddingProfileScreen: undefined;
    EditWriterProfileScreen: { profile: PublicProfile };
    ActivateTwoFactor: undefined;
    CheckPassword: undefined;
    Questionnaire: undefined;
  }
}

const coming = () => import('@/ui/ComingScreen');
const titled = (title: string) => ({ load: coming, options: () => ({ title }) });

export const accountRoutes = defineRoutes({
  NotificationSettings: titled('Notifications settings'),
  PasswordChangeScreen: {
    load: () => import('./PasswordChangeScreen'),
    options: () => ({ title: 'Change password' }),
  },
  BiddingProfileScreen: {
    load: coming,
    options: () => ({ title: 'Customer profile', ...modalOnIOS }),
  },
  EditWriterProfileScreen: {
    load: () => import('./EditWriterProfileScreen'),
    options: () => ({ title: 'Edit my profile' }),
  },
  ActivateTwoFactor: titled('Two-factor authentication'),
  CheckPassword: titled('Enter your password'),
  Questionnaire: {
    load: coming,
    options: () => ({ title: translate('QUESTIONNAIRE.HOW_HEAR'), ...slidesUp }),
  },
  PhoneVerified: {
    load: () => import('./phone/PhoneVerified'),
    // Only its button knows where to go on.
    options: () => ({ title: '', headerShown: false, gestureEnabled: false }),
  },
});
