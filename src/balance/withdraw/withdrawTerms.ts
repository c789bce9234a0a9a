import { Billing } from '@/core/billing';
import type { PrimaryPaymentAccount, WithdrawFees } from '@/core/records/billing';

/** All that a user agrees to beside the amount. */
export const termsOf = ({ id, payment_info, fees }: PrimaryPaymentAccount) =>
  JSON.stringify([id, payment_info, fees]);

/** Removes floating-point errors, so that rounding up does not turn 350 cents into 351. */
const exact = (cents: number) => Number(cents.toFixed(6));

/** The fee for an amount, both in whole cents, counted as the server does. */
export function withdrawFee(cents: number, terms: WithdrawFees) {
  const { fee = 0, mandatory_fee_amount = 0, min_fee_amount = 0 } = terms;
  const counted = (cents * fee) / 100 + Billing.toAmount(mandatory_fee_amount);
  return Math.max(Billing.toAmount(min_fee_amount), Math.ceil(exact(counted)));
}

/** The largest amount in cents that the balance pays together with its fee. */
export function largestWithdrawal(balance: number, terms: WithdrawFees) {
  const { fee = 0, mandatory_fee_amount = 0, min_fee_amount = 0, max_amount = 0 } = terms;
  const most = Billing.toAmount(max_amount);
  if (most > 0 && most + withdrawFee(most, terms) <= balance) return most;
  if (most === 0 || balance >= most) return Math.max(0, balance - withdrawFee(balance, terms));
  const byRate = (balance - Billing.toAmount(mandatory_fee_amount)) / (1 + fee / 100);
  const besideLeastFee = balance - Billing.toAmount(min_fee_amount);
  return Math.max(0, Math.min(Math.floor(exact(byRate)), besideLeastFee));
}
