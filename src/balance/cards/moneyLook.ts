import { Billing } from '@/core/billing';
import type { Transaction } from '@/core/records/billing';
import type { TextTone } from '@/ui/text/textLook';

type Moved = { amount: number; state: string };

/** Money as text, with a plus for income and a minus for expenses. Failed amounts have no sign. */
export function signedMoney({ amount, state }: Moved, cents = amount) {
  const sign = { '-1': '-', '0': '', '1': '+' }[String(Math.sign(amount))] ?? '';
  return (state === 'error' ? '' : sign) + Billing.inDollars(Math.abs(cents));
}

export function moneyTone({ amount, state }: Pick<Transaction, 'amount' | 'state'>): TextTone {
  if (amount < 0) return 'main';
  if (amount > 0 && state === 'success') return 'success';
  return state === 'error' ? 'danger' : 'warning';
}
