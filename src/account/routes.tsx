import { translate } from '@/core/texts';
import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

const loadNoticeSettings = () => import('./noticeSettings/NotificationSettingsScreen');

/** The password check, which can open in the account tab and above the tabs. */
const passwordGate = {
  CheckUserPasswordScreen: {
    load: () => import('./password/CheckUserPassword'),
    options: () => ({ title: '' }),
  },
};

/** The screens of the account tab; other features add theirs. */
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
    load: () => import('./deletion/DeactivationSurvey'),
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

/** Screens that open above the tabs. */
export const accountRoutes = defineRoutes({
  ...passwordGate,
  NotificationSettings: {
    load: loadNoticeSettings,
    options: () => ({ title: translate('NOTIFICATIONS_SETTINGS.NOTIFICATION_SETTINGS_NAV') }),
  },
  Questionnaire: {
    load: () => import('./questionnaire/Questionnaire'),
    options: () => ({
      title: translate('QUESTIONNAIRE.HOW_HEAR'),
      headerLeft: () => null,
      headerBackVisible: false,
      ...slidesUp,
    }),
  },
  PasswordChangeScreen: {
    load: () => import('./password/PasswordChangeScreen'),
    options: () => ({ title: translate('CHANGE_PASSWORD.CHANGE') }),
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
    options: () => ({ title: translate('SECURITY.ENTER_PASS') }),
  },
  PhoneVerified: {
    load: () => import('./phone/PhoneVerified'),
    // A swipe would lead back to the screen that asks for the code that was just used.
    options: () => ({ title: '', headerShown: false, gestureEnabled: false }),
  },
});
