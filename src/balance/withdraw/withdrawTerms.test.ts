import { largestWithdrawal, withdrawCost } from './withdrawTerms';

const terms = {
  fee: 2.5,
  mandatory_fee_amount: 1,
  min_fee_amount: 2,
  max_amount: 500,
  min_amount: 10,
};
const leastFee = { fee: 3, min_fee_amount: 5, max_amount: 1000 };

it.each([
  ['the balance lies below the maximum', 100, terms, [96.58, 3.42, 100]],
  ['the maximum fits with its fee', 600, terms, [500, 13.5, 513.5]],
  ['the maximum fits, but not its fee', 510, terms, [496.25, 13.75, 510]],
  ['the balance only pays the fixed fee', 1, terms, [0, 2, 1]],
  ['the balance does not even pay that', 0.02, terms, [0, 2, 0.02]],
  ['the balance is below zero', -12.5, terms, [0, 2, -12.5]],
  ['nothing is charged', 123.45, {}, [123.45, 0, 123.45]],
  // 97.08 would need a balance of 102.08.
  ['the least fee counts', 100, leastFee, [95, 5, 100]],
])('proposes what can be withdrawn when %s', (_name, balance, fees, [amount, fee, debited]) => {
  expect(largestWithdrawal(balance, fees)).toEqual({ amount, fee, debited });
});

it.each([
  [50, 2.25, 52.25],
  [10, 2, 12],
  [499.99, 13.5, 513.49],
])('tells what a withdrawal of $%p costs', (amount, fee, debited) => {
  expect(withdrawCost(amount, terms)).toEqual({ fee, debited });
});
