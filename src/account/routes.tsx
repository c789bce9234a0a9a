import type { ApplicationStepParams } from '@/auth/application/routes';
import type { CheckToken } from '@/core/profile/security';
import type { PublicProfile, TwoFactorKey } from '@/core/records/account';
import type { PaymentAccountType } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';
import type { KnownCustomer } from './profile/CustomerProfileCard';

/** The settings that ask for a confirmed phone number lead back to where they were. */
export type PhonePurpose = '2fa';

declare module '@/core/navigation' {
  interface Routes {
    Account: { screen: string } | undefined;
    AccountScreen: undefined;
    EditPublicProfile: { profile: KnownCustomer };
    RootSettingsScreen: undefined;
    /** The token that the password check has given opens the deletion of the account. */
    SettingsScreen: { token: string } | undefined;
    NotificationSettingsScreen: undefined;
    StorageSettingsScreen: undefined;
    NotificationsScreen: undefined;
    FeedbackScreen: undefined;
    ContactsScreen: ApplicationStepParams | undefined;
    PhoneEmailScreen: { type: 'email' | 'phone' };
    /** The token that the password check has given authorises the change. */
    AddEmailScreen: { token: string };
    /** With a phone it starts at the code that was sent there. */
    AddPhoneScreen: ({ token: string } | { step: 2; phone: string }) & { returnTo?: PhonePurpose };
    PhoneVerified: { phoneOnGoBack: () => void };
    CheckUserPasswordScreen:
      | { type: 'email' | 'change_password' | 'deactivate_account' }
      | { type: 'phone'; returnTo?: PhonePurpose }
      | { type: 'add_payment_account'; account: PaymentAccountType };
    /** By the check of the present password, or by a link from an e-mail. */
    PasswordChangeScreen: { token: string } | { email_token: string };
    WebSessions: undefined;
    /** Without a token it is the one that is open already. */
    TwoFactor: CheckToken | undefined;
    /** The customer's survey before the account goes. */
    DeactivateCXAccount: { token: string };
    EditWriterProfileScreen: { profile: PublicProfile };
    ActivateTwoFactor: { data: TwoFactorKey };
    CheckPassword: undefined;
    /** Asks new customers where they have heard of the app. */
    Questionnaire: undefined;
    Notifications: undefined;
    NotificationsList: undefined;
    NotificationSettings: { tab?: string } | undefined;
  }
}

const loadNoticeSettings = () => import('./noticeSettings/NotificationSettingsScreen');

/** Stands before changes in the account tab as well as over everything else. */
const passwordGate = {
  CheckUserPasswordScreen: {
    load: () => import('./password/CheckUserPassword'),
    options: () => ({ title: '' }),
  },
};

/** The account tab, to which other features add their own. */
export const accountTabRoutes = defineRoutes({
  AccountScreen: {
    load: () => import('./AccountScreen'),
    options: () => ({ title: translate('TABS.ACCOUNT') }),
  },
  EditPublicProfile: {
    load: () => import('./profile/EditPublicProfile'),
    options: () => ({ title: translate('SIDEBAR.EDIT_PUBLIC_PROFILE') }),
  },
  RootSettingsScreen: {
    load: () => import('./settings/RootSettingsScreen'),
    options: () => ({ title: translate('TOOLBAR.SETTINGS') }),
  },
  SettingsScreen: {
    load: () => import('./security/SettingsScreen'),
    options: () => ({ title: translate('TOOLBAR.SIGN_IN_SETTINGS') }),
  },
  WebSessions: {
    load: () => import('./security/WebSessions'),
    options: () => ({ title: translate('WEB_SESSION.SESSIONS') }),
  },
  TwoFactor: {
    load: () => import('./twoFactor/TwoFactor'),
    options: () => ({ title: translate('TWO_FACTOR.TITLE') }),
  },
  DeactivateCXAccount: {
    load: () => import('./deletion/HelpUsImprove'),
    options: () => ({ title: 'Your feedback matters' }),
  },
  NotificationSettingsScreen: {
    load: loadNoticeSettings,
    options: () => ({ title: translate('NOTIFICATIONS_SETTINGS.NOTIFICATION_SETTINGS_NAV') }),
  },
  StorageSettingsScreen: {
    load: () => import('./storage/StorageSettingsScreen'),
    options: () => ({ title: translate('NOTIFICATIONS_SETTINGS.STORAGE_SETTINGS') }),
  },
  NotificationsScreen: {
    load: () => import('./notifications/NotificationsScreen'),
    options: () => ({ title: translate('TABS.NOTIFICATIONS') }),
  },
  FeedbackScreen: {
    load: () => import('./feedback/FeedbackScreen'),
    options: () => ({ title: translate('SIDEBAR.FEEDBACK') }),
  },
  ContactsScreen: {
    load: () => import('./contacts/ContactsScreen'),
    options: () => ({ title: translate('TOOLBAR.GENERAL_INFORMATION') }),
  },
  PhoneEmailScreen: {
    load: () => import('./contacts/PhoneEmailScreen'),
    options: () => ({ title: '' }),
  },
  AddEmailScreen: {
    load: () => import('./contacts/AddEmailScreen'),
    options: () => ({ title: translate('VERIFY.CHANGE_EMAIL') }),
  },
  AddPhoneScreen: {
    load: () => import('./phone/AddPhoneScreen'),
    options: () => ({ title: translate('CONTACTS.PHONE') }),
  },
  ...passwordGate,
});

export const notificationsTabRoutes = defineRoutes({
  NotificationsList: {
    load: () => import('./notifications/NotificationsScreen'),
    options: () => ({ title: translate('TABS.NOTIFICATIONS') }),
  },
});

/** Over the signed-in shell. */
export const accountRoutes = defineRoutes({
  ...passwordGate,
  NotificationSettings: {
    load: loadNoticeSettings,
    options: () => ({ title: 'Notifications settings' }),
  },
  Questionnaire: {
    load: () => import('./questionnaire/Questionary'),
    options: () => ({
      title: translate('QUESTIONNAIRE.HOW_HEAR'),
      headerLeft: () => null,
      headerBackVisible: false,
      ...slidesUp,
    }),
  },
  PasswordChangeScreen: {
    load: () => import('./password/PasswordChangeScreen'),
    options: () => ({ title: 'Change password' }),
  },
  EditWriterProfileScreen: {
    load: () => import('./writerProfile/EditWriterProfileScreen'),
    options: () => ({ title: 'Edit my profile' }),
  },
  ActivateTwoFactor: {
    load: () => import('./twoFactor/ActivateTwoFactor'),
    options: () => ({ title: 'Two-factor authentication' }),
  },
  CheckPassword: {
    load: () => import('./twoFactor/CheckPassword'),
    options: () => ({ title: 'Enter your password' }),
  },
  PhoneVerified: {
    load: () => import('./phone/PhoneVerified'),
    // Only its button knows where to go on.
    options: () => ({ title: '', headerShown: false, gestureEnabled: false }),
  },
});
