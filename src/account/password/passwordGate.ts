import { navigate, type Routes } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { ConfirmedAction } from '@/core/records/account';
import { translate } from '@/core/texts';

type Gate = Routes['CheckUserPasswordScreen'];

/** What the server calls the change that stands behind the gate. */
export const actionOf: Record<Gate['type'], ConfirmedAction> = {
  email: 'change_email',
  phone: 'add_phone',
  add_payment_account: 'add_payment_account',
};

export function titleOf({ type }: Gate) {
  if (type === 'email') return translate('VERIFY.CHANGE_EMAIL');
  if (type === 'add_payment_account') return translate('PAYMENT_ACCOUNTS.ADD_PAYMENT_ACCOUNT');
  const hasPhone = Profile.currentAccountValue?.phone?.length;
  return translate(hasPhone ? 'VERIFY.CHANGE_PHONE' : 'VERIFY.SET_PHONE');
}

/** Opens the screen of the change, with the token that authorises it. */
export function passGate(gate: Gate, token: string) {
  if ('account' in gate) navigate('AddPaymentAccount', { token, type: gate.account });
  else navigate(gate.type === 'email' ? 'AddEmailScreen' : 'AddPhoneScreen', { token });
}
