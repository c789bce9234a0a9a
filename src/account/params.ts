import type { ApplicationStepParams } from '@/auth/application/params';
import type { CheckToken } from '@/core/profile/security';
import type { PublicProfile, TwoFactorKey } from '@/core/records/account';
import type { PaymentAccountType } from '@/core/records/billing';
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
