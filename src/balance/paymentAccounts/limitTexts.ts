import { Billing } from '@/core/billing';
import type { PaymentAccountType } from '@/core/records/billing';

type Limits = PaymentAccountType['limits'];

/** The largest amount of one withdrawal, such as "$500 (min $10)". */
export function maxAmountText({ max_amount = 0, min_amount = 0 }: Limits) {
  if (!max_amount && !min_amount) return '-';
  const most = max_amount ? `$${Billing.asTyped(max_amount)}` : '-';
  return `${most} (min $${Billing.asTyped(min_amount)})`;
}

/** What a withdrawal costs, such as "2% + $1". */
export function feesText({ fee = 0, min_fee_amount = 0 }: Limits) {
  const least = min_fee_amount && `$${Billing.asTyped(min_fee_amount)}`;
  const parts = [fee && `${fee}%`, least].filter(Boolean);
  return parts.join(' + ') || '-';
}
