import { Billing } from '@/core/billing';
import { newTransaction } from '@/core/billing/newTransaction';
import { onFrames } from '@/core/live/onFrames';
import { logged } from '@/core/log';
import type { DepositRequest, DepositResult } from '@/core/records/billing';
import { payOnce } from '@/core/saving/payOnce';
import { askToPayAgain } from '../guardDoubleCharge';
import { noAnswer } from './answerOnStream';
import type { Disposables } from './Disposables';

/**
 * A deposit that is found may be canceled here only if the server recorded it within this time of
 * the request. A later one may be another phone's, for the same amount.
 */
const OWN_MS = 5000;

/**
 * Sends a deposit whose money is taken at once. The answer comes as the reply or on the stream. If
 * both are lost, a new deposit of exactly this amount is looked for among the user's transactions.
 */
export async function charge(
  stage: Disposables,
  request: DepositRequest,
  send: () => Promise<DepositResult>,
): Promise<DepositResult> {
  let askedAt = 0;
  let told: DepositResult | undefined;
  const answer = new Promise<DepositResult>((resolve) => {
    const take = (result: DepositResult) => {
      if (result.request_id === request.request_id) resolve((told = result));
    };
    stage.add(onFrames('deposit_request', take));
  });
  const findDeposit = newTransaction('deposit', Billing.toAmount(request.amount));
  const outcome = await payOnce({
    paymentKey: `deposit-${Number(request.amount)}`,
    send: () => {
      askedAt = Date.now();
      return Promise.race([answer, send()]);
    },
    read: () => Billing.latest('transactions'),
    find: (now, before) => told ?? findDeposit(now, before),
    // The user was already asked about a pending deposit, and a failed one has taken no money.
    askToPayAgain: async ({ state }) => state !== 'success' || askToPayAgain(),
  });
  if (!('transaction_type' in outcome)) return outcome;
  const { id, state, date } = outcome;
  const isOwn = Math.abs(Date.parse(date) - askedAt) < OWN_MS;
  if (request.deposit_method === 'mcb_token' && state === 'pending' && isOwn)
    await endUnpayable(id);
  return { success: state !== 'error', state, transaction_id: id };
}

/**
 * Cancels a deposit that can no longer be paid: the card's code is typed into a page whose address
 * was in the lost reply.
 */
async function endUnpayable(id: number) {
  const ended = await Billing.postBillingPaymentCallback(
    undefined,
    'mcb_token',
    id,
    'cancel',
  ).catch(logged('Cancel a deposit without a page'));
  if (ended?.state === 'error') throw noAnswer;
}
