import { z } from 'zod';
import { balanceOf } from '../money/balance';
import { isOpen } from '../money/payoutRequests';
import type { Account } from '../records/account';
import { meInPath } from '../server/access';
import { requireCheck } from '../server/checks';
import type { Endpoints } from '../server/endpoints';
import { refuseAll, validate } from '../server/refusal';
import { endSessions } from '../server/world';

const DEACTIVATE_REASONS = [
  { value: 1, title: 'I no longer need academic help' },
  { value: 2, title: 'The prices are too high' },
  { value: 4, title: 'I had a problem with a writer' },
  { value: 5, title: 'I have another account' },
  { value: 23, title: 'Reason not provided' },
  { value: 24, title: 'Other' },
];

const COMMENTED_REASON = 24;

const deactivation = z.object({ user_id: z.int(), is_agree: z.literal(true) });
const customerDeactivation = z
  .object({
    change_state_reason: z.literal(DEACTIVATE_REASONS.map(({ value }) => value)),
    comment_for_reason: z.string().trim().max(500).default(''),
  })
  .refine(
    ({ change_state_reason: reason, comment_for_reason: comment }) =>
      reason !== COMMENTED_REASON || comment.length >= 20,
    { path: ['comment_for_reason'], error: 'Write at least 20 characters.' },
  );

/** Refuses if something still keeps the account open. The message names all reasons. */
function checkDeactivation(account: Account): void {
  const { withdrawals, refunds } = account;
  const reasons = [
    balanceOf(account) !== 0 && 'Bring your balance to zero.',
    [...withdrawals, ...refunds].some(isOpen) &&
      'Wait until your open payment requests are closed.',
  ].filter(Boolean);
  if (reasons.length) refuseAll('can_not_deactivate', reasons.join(' '));
}

/**
 * Two weeks after a deactivation, the account can no longer be reactivated. Its e-mail address and
 * social accounts are free for a new one.
 */
export function deleteForGood({ user, socials, ...account }: Account): void {
  if (account.lock?.code !== 'DEACTIVATED_USER_ERROR') return;
  user.email = `deleted-${user.id}@quorvel.test`;
  for (const provider of Object.keys(socials)) delete socials[provider as keyof typeof socials];
}

export const deactivationRoutes: Endpoints = (api, world) => {
  api.get('/user/:id/can-deactivate/', async (request) => {
    checkDeactivation(meInPath(request));
    return {};
  });

  api.get('/user/:id/change-state-reasons-list/', async (request) => {
    meInPath(request);
    return { deactivate_account_reasons: DEACTIVATE_REASONS };
  });

  const deactivate = (account: Account) => {
    checkDeactivation(account);
    account.lock = { code: 'DEACTIVATED_USER_ERROR' };
    endSessions(world, account);
    return {};
  };

  api.put('/user/:id/deactivate/', async (request) => {
    validate(deactivation, request.body);
    requireCheck(world, request, 'deactivate_account');
    return deactivate(meInPath(request));
  });

  api.put('/user/:id/customer/deactivate/', async (request) => {
    validate(customerDeactivation, request.body);
    requireCheck(world, request, 'deactivate_account');
    return deactivate(meInPath(request));
  });
};
