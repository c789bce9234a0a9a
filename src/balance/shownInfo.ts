import type { PaymentAccount } from '@/core/records/billing';
import { isCardNumber } from '@/ui/forms/validators';

/** The end of a card number, which is all that a screen shows of it. */
export const lastDigits = (cardNumber: string) => cardNumber.replace(/\D/g, '').slice(-4);

/** What tells a payout account from others of its kind. */
export const shownInfo = ({
  system_name,
  payment_info,
}: Pick<PaymentAccount, 'system_name' | 'payment_info'>) =>
  system_name === 'bank_card' ? lastDigits(payment_info) : payment_info;

/** Shortens a card number to its end, in a text that does not say what kind of account it names. */
export const shortenCardNumber = (text: string) => (isCardNumber(text) ? lastDigits(text) : text);
