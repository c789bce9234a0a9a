import type { ApplicationStepParams } from '@/auth/application/params';
import type { CheckToken } from '@/core/profile/security';
import type { PublicProfile, TwoFactorKey } from '@/core/records/account';
import type { PaymentAccountType } from '@/core/records/billing';
import type { KnownCustomer } from './profile/CustomerProfileCard';

/** What a phone number is added for: "2fa" leads back to the security settings afterwards. */
export type PhonePurpose = '2fa';

declare module '@/core/navigation' {
  interface Routes {
    Account: { screen: string } | undefined;
    AccountScreen: undefined;
    EditPublicProfile: { profile: KnownCustomer };
    RootSettingsScreen: undefined;
    /** With the token of the password check, the screen offers the deletion of the account. */
    SettingsScreen: { token: string } | undefined;
    NotificationSettingsScreen: undefined;
    StorageSettingsScreen: undefined;
    NotificationsScreen: undefined;
    FeedbackScreen: undefined;
    ContactsScreen: ApplicationStepParams | undefined;
    PhoneEmailScreen: { type: 'email' | 'phone' };
    /** The token of the password check authorizes the change. */
    AddEmailScreen: { token: string };
    /** With a phone number, the screen starts by asking for the code that was sent there. */
    AddPhoneScreen: ({ token: string } | { step: 2; phone: string }) & { returnTo?: PhonePurpose };
    PhoneVerified: { phoneOnGoBack: () => void };
    CheckUserPasswordScreen:
      | { type: 'email' | 'change_password' | 'deactivate_account' }
      | { type: 'phone'; returnTo?: PhonePurpose }
      | { type: 'add_payment_account'; account: PaymentAccountType };
    /** Takes the token of the password check, or the one of a mailed link. */
    PasswordChangeScreen: { token: string } | { email_token: string };
    WebSessions: undefined;
    /** The token is left out on the way back to this screen, which has it already. */
    TwoFactor: CheckToken | undefined;
    /** Asks a customer for the reason before the account is deleted. */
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
