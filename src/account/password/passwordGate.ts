import { navigate, returnTo, type Routes } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { ConfirmedAction } from '@/core/records/account';
import { translate } from '@/core/texts';

type Gate = Routes['CheckUserPasswordScreen'];

/** The server's names for the changes that need a password check. */
export const actionOf: Record<Gate['type'], ConfirmedAction> = {
  email: 'change_email',
  phone: 'add_phone',
  change_password: 'change_password',
  add_payment_account: 'add_payment_account',
  deactivate_account: 'deactivate_account',
};

const TITLES = {
  email: 'VERIFY.CHANGE_EMAIL',
  phone: 'VERIFY.SET_PHONE',
  change_password: 'CHANGE_PASSWORD.CHANGE',
  add_payment_account: 'PAYMENT_ACCOUNTS.ADD_PAYMENT_ACCOUNT',
  deactivate_account: 'SECURITY.DEACTIVATE',
} as const;

export function titleOf({ type }: Gate) {
  const hasPhone = Profile.currentAccountValue?.phone?.length;
  return translate(type === 'phone' && hasPhone ? 'VERIFY.CHANGE_PHONE' : TITLES[type]);
}

/** Opens the screen of the change, with the token that authorizes it. */
export function passGate(gate: Gate, token: string) {
  switch (gate.type) {
    case 'email':
      return navigate('AddEmailScreen', { token });
    case 'phone':
      return navigate('AddPhoneScreen', { token, returnTo: gate.returnTo });
    case 'change_password':
      return navigate('PasswordChangeScreen', { token });
    case 'add_payment_account':
      return navigate('AddPaymentAccount', { token, type: gate.account });
    case 'deactivate_account':
      return returnTo('SettingsScreen', { token });
  }
}
