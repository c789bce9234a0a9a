import type { WithdrawFees } from '@/core/records/billing';

const CENTS = 100;
const calcFee = (percent: number) => 1 + percent / 100;
const toWholeCents = (dollars: number) => Math.floor(dollars * CENTS) / CENTS;

/** Dollars. The server counts in this order too, and with binary fractions it decides the last cent. */
export function withdrawFee(dollars: number, terms: WithdrawFees) {
  const { fee = 0, mandatory_fee_amount = 0, min_fee_amount = 0 } = terms;
  const total = dollars * calcFee(fee) + mandatory_fee_amount;
  const above = ((total * CENTS - Math.trunc(dollars * CENTS)) / CENTS) * CENTS;
  return Math.max(min_fee_amount, Math.ceil(above) / CENTS);
}

/** What an amount costs: the fee, and all that leaves the balance. */
export function withdrawCost(dollars: number, terms: WithdrawFees) {
  const fee = withdrawFee(dollars, terms);
  return { fee, debited: Math.ceil((dollars + fee) * CENTS) / CENTS };
}

/** The largest amount that the balance and the terms allow, and what it costs. */
export function largestWithdrawal(balance: number, terms: WithdrawFees) {
  const { fee = 0, mandatory_fee_amount = 0, min_fee_amount = 0, max_amount = 0 } = terms;
  const most = (dollars: number) => Math.max(0, toWholeCents(dollars));
  if (max_amount > 0 && balance < max_amount) {
    const byRate = toWholeCents((balance - mandatory_fee_amount) / calcFee(fee));
    // The least fee has to fit as well.
    const amount = most(Math.min(byRate, balance - min_fee_amount));
    return { amount, fee: withdrawFee(amount, terms), debited: balance };
  }
  if (max_amount > 0 && max_amount + withdrawFee(max_amount, terms) <= balance) {
    const costs = withdrawFee(max_amount, terms);
    return { amount: most(max_amount), fee: costs, debited: max_amount + costs };
  }
  const costs = withdrawFee(balance, terms);
  return { amount: most(balance - costs), fee: costs, debited: balance };
}
