import type { ApplicationStepParams } from '@/auth/application/routes';
import type { PaymentAccountType } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    ContactsScreen: ApplicationStepParams | undefined;
    PhoneEmailScreen: { type: 'email' | 'phone' };
    /** The token that the password check has given authorises the change. */
    AddEmailScreen: { token: string };
    /** With a phone it starts at the code that was sent there. */
    AddPhoneScreen: { token: string } | { step: 2; phone: string };
    CheckUserPasswordScreen:
      { type: 'email' | 'phone' } | { type: 'add_payment_account'; account: PaymentAccountType };
    PhoneVerified: { phoneOnGoBack: () => void };
  }
}

declare module '@/core/appEvents' {
  interface AppEvents {
    /** The e-mail addresses or phone numbers of the account have changed. */
    account: [];
  }
}

/** In the account tab. */
export const contactRoutes = defineRoutes({
  ContactsScreen: {
    load: () => import('./ContactsScreen'),
    options: () => ({ title: translate('TOOLBAR.GENERAL_INFORMATION') }),
  },
  PhoneEmailScreen: { load: () => import('./PhoneEmailScreen'), options: () => ({ title: '' }) },
  AddEmailScreen: {
    load: () => import('./AddEmailScreen'),
    options: () => ({ title: translate('VERIFY.CHANGE_EMAIL') }),
  },
  AddPhoneScreen: {
    load: () => import('../phone/AddPhoneScreen'),
    options: () => ({ title: translate('CONTACTS.PHONE') }),
  },
  CheckUserPasswordScreen: {
    load: () => import('../password/CheckUserPasswordScreen'),
    options: () => ({ title: '' }),
  },
});
