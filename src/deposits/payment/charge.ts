import { Billing } from '@/core/billing';
import { newTransaction } from '@/core/billing/newTransaction';
import { onFrames } from '@/core/live/onFrames';
import type { DepositRequest, DepositResult } from '@/core/records/billing';
import { once } from '@/core/saving/once';
import type { Disposables } from './Disposables';

/**
 * Sends a deposit whose money is taken at once. The stream may answer before the reply comes or in its
 * place, and after a lost answer the user's transactions show a new deposit of exactly this amount.
 */
export function charge(
  stage: Disposables,
  request: DepositRequest,
  send: () => Promise<DepositResult>,
): Promise<DepositResult> {
  let told: DepositResult | undefined;
  const answer = new Promise<DepositResult>((resolve) => {
    const take = (result: DepositResult) => {
      if (result.request_id === request.request_id) resolve((told = result));
    };
    stage.add(onFrames('deposit_request', take));
  });
  const findDeposit = newTransaction('deposit', Billing.toAmount(request.amount));
  return once({
    send: () => Promise.race([answer, send()]),
    read: () => Billing.latest('transactions'),
    find(now, before) {
      const deposit = findDeposit(now, before);
      if (told || !deposit) return told;
      const { id, state } = deposit;
      return { success: state !== 'error', state, transaction_id: id };
    },
  });
}
