import { feesText, maxAmountText } from './limitTexts';

test.each([
  [{ max_amount: 500, min_amount: 10, fee: 2.5, min_fee_amount: 1 }, '$500 (min $10)', '2.5% + $1'],
  [{ max_amount: 0, min_amount: 50, fee: 2, min_fee_amount: 0 }, '- (min $50)', '2%'],
  [{ max_amount: 700, fee: 0, min_fee_amount: 0.5 }, '$700 (min $0)', '$0.50'],
  [{}, '-', '-'],
])('the terms %j', (limits, amount, fees) => {
  expect([maxAmountText(limits), feesText(limits)]).toEqual([amount, fees]);
});
