import { ApiError, connectionError } from '../http/apiError';
import { isPaymentSought, notPaid, paymentUnknown, payOnce } from './payOnce';

const send = jest.fn<Promise<string>, []>();
const refusal = new ApiError('refused', { message: 'Your balance does not cover this payment.' });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  send.mockReset().mockRejectedValue(connectionError);
});

it.each([
  { how: 'arrives late', arrives: 25, lineIsBack: 0, end: 'arrived' },
  { how: 'arrives before the line is back', arrives: 3, lineIsBack: 20, end: 'arrived' },
  { how: 'does not arrive', arrives: Infinity, lineIsBack: 0, end: notPaid },
  { how: 'cannot be looked for', arrives: 3, lineIsBack: Infinity, end: paymentUnknown },
])('a payment whose answer is lost and that $how', async ({ arrives, lineIsBack, end }) => {
  const start = Date.now();
  const find = async () => {
    const seconds = (Date.now() - start) / 1000;
    if (seconds < lineIsBack) throw connectionError;
    return seconds < arrives ? undefined : 'arrived';
  };
  const outcome = payOnce(send, find).catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(1000);
  expect(isPaymentSought.value).toBe(true);
  await jest.advanceTimersByTimeAsync(31_000);
  expect(await outcome).toBe(end);
  expect(isPaymentSought.value).toBe(false);
  expect(send).toHaveBeenCalledTimes(1);
});

it('a refused payment is not looked for', async () => {
  const find = jest.fn();
  await expect(payOnce(send.mockRejectedValue(refusal), find)).rejects.toBe(refusal);
  expect(find).not.toHaveBeenCalled();
});
