import type { PaymentAccountType } from '@/core/records/billing';

type Limits = PaymentAccountType['limits'];

/** The largest amount of one withdrawal, such as "$500 (min $10)". */
export function maxAmountText({ max_amount = 0, min_amount = 0 }: Limits) {
  if (!max_amount && !min_amount) return '-';
  return `${max_amount ? `$${max_amount}` : '-'} (min $${min_amount})`;
}

/** What a withdrawal costs, such as "2% + $1". */
export function feesText({ fee = 0, min_fee_amount = 0 }: Limits) {
  const parts = [fee && `${fee}%`, min_fee_amount && `$${min_fee_amount}`].filter(Boolean);
  return parts.join(' + ') || '-';
}
