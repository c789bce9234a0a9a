import { isOpen, requestSteps } from '../money/payoutRequests';
import type { Account } from '../records/account';
import type { World } from '../server/world';

/** Takes a step with the user's open refund or withdrawal. */
const withRequest = (step: keyof typeof requestSteps) => (world: World, account: Account) => {
  const request = [...account.refunds, ...account.withdrawals].find(isOpen);
  if (request) requestSteps[step](world, account, request.id);
};

/** What happens to a refund or a withdrawal that was asked for. */
export const payoutEvents = {
  payoutTaken: { title: 'Payment request: begin to process', happen: withRequest('take') },
  payoutPaid: { title: 'Payment request: pay out', happen: withRequest('pay') },
  payoutRefused: { title: 'Payment request: refuse', happen: withRequest('refuse') },
};
