import type { PaymentAccount, PaymentAccountType, WithdrawFees } from '@/core/records/billing';

/** The kinds of payout account with their terms, in dollars and per cent. */
export const payoutTypes: PaymentAccountType[] = [
  {
    value: 'payoneer',
    title: 'Payoneer',
    limits: { min_amount: 20, max_amount: 3000, fee: 2, min_fee_amount: 1 },
  },
  {
    value: 'payoneer_as',
    title: 'Payoneer AS',
    limits: { min_amount: 20, max_amount: 3000, fee: 2, min_fee_amount: 1 },
  },
  {
    value: 'paypal',
    title: 'PayPal',
    limits: { min_amount: 10, max_amount: 500, fee: 2.5, min_fee_amount: 2 },
  },
  {
    value: 'bank_card',
    title: 'Bank card',
    limits: { min_amount: 10, max_amount: 1000, fee: 3, min_fee_amount: 3 },
  },
  {
    value: 'm_pesa',
    title: 'M-Pesa',
    limits: { min_amount: 5, max_amount: 700, fee: 0, min_fee_amount: 3 },
  },
  {
    value: 'bank_account',
    title: 'Bank account',
    limits: { min_amount: 50, max_amount: 0, fee: 0, min_fee_amount: 0 },
  },
];

/** Where the documents of an account lie. */
export const payoutPlace = ({ id }: PaymentAccount) => `payout/${id}`;

const NO_TERMS: Required<WithdrawFees> = {
  fee: 0,
  mandatory_fee_amount: 0,
  min_fee_amount: 0,
  max_amount: 0,
  min_amount: 0,
};

/** Dollars on top of the percentage. */
const FIXED_FEES: Record<string, number> = { paypal: 1 };

export function termsOf(system: string): Required<WithdrawFees> {
  const limits = payoutTypes.find(({ value }) => value === system)?.limits;
  return { ...NO_TERMS, mandatory_fee_amount: FIXED_FEES[system] ?? 0, ...limits };
}

/** The fee of a withdrawal, all in cents. */
export function withdrawFee(amount: number, system: string): number {
  const { fee, mandatory_fee_amount, min_fee_amount } = termsOf(system);
  const counted = Math.ceil(Number(((amount * fee) / 100 + mandatory_fee_amount * 100).toFixed(6)));
  return Math.max(min_fee_amount * 100, counted);
}
