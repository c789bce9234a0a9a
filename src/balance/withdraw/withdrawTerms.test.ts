import { withdrawFee as feeOfServer } from '../../../backend/money/payoutTypes';
import { largestWithdrawal, withdrawFee } from './withdrawTerms';

const terms = {
  fee: 2.5,
  mandatory_fee_amount: 1,
  min_fee_amount: 2,
  max_amount: 500,
  min_amount: 10,
};
const leastFee = { fee: 3, min_fee_amount: 5, max_amount: 1000 };

it.each([
  ['the balance lies below the maximum', 10_000, terms, 9658],
  ['the maximum fits with its fee', 60_000, terms, 50_000],
  ['the maximum fits, but not its fee', 51_000, terms, 49_625],
  ['the balance only pays the fixed fee', 100, terms, 0],
  ['the balance does not even pay that', 2, terms, 0],
  ['the balance is below zero', -1250, terms, 0],
  ['nothing is charged', 12_345, {}, 12_345],
  // $97.08 would need a balance of $102.08.
  ['the least fee counts', 10_000, leastFee, 9500],
])('proposes what can be withdrawn when %s', (_name, balance, fees, amount) => {
  expect(largestWithdrawal(balance, fees)).toBe(amount);
});

it.each([
  [5000, 225],
  [1000, 200],
  [1406, 200],
  [49_999, 1350],
])('charges for a withdrawal of %p cents', (amount, fee) => {
  expect(withdrawFee(amount, terms)).toBe(fee);
});

it('never proposes more than the balance pays, and counts every fee as the server does', () => {
  const faults: number[] = [];
  for (let balance = 300; balance < 60_000; balance += 1) {
    const amount = largestWithdrawal(balance, terms);
    if (amount + withdrawFee(amount, terms) > balance) faults.push(balance);
    if (withdrawFee(balance, terms) !== feeOfServer(balance, 'paypal')) faults.push(balance);
  }
  expect(faults).toEqual([]);
});
