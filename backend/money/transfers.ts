import { z } from 'zod';
import type { WithdrawRequest } from '@/core/records/billing';
import type { Account } from '../records/account';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { cents } from '../server/fields';
import { page } from '../server/paging';
import { refuse, refuseAll, validate } from '../server/refusal';
import { byId } from '../server/world';
import { balanceOf } from './balance';
import { book } from './changes';
import { closeRequest, isOpen } from './payoutRequests';
import { termsOf, withdrawFee } from './payoutTypes';

const LEAST_REFUND = 100;

const amount = z.object({ request_amount: cents });

function checkRefund(account: Account): void {
  if (account.refunds.some(isOpen)) {
    refuseAll('refund_in_progress', 'You already have a refund request in progress.');
  }
  if (balanceOf(account) < LEAST_REFUND) {
    refuseAll('no_funds', 'There are no funds on your balance that can be refunded.');
  }
}

/** Refuses if no withdrawal is possible now. Returns the account that the money would go to. */
function checkWithdrawal({ payoutAccounts, withdrawals }: Account) {
  if (withdrawals.some(isOpen)) {
    refuseAll('withdrawal_in_progress', 'You already have a withdrawal request in progress.');
  }
  const target = payoutAccounts.find(({ primary }) => primary);
  return target?.state === 'verified'
    ? target
    : refuseAll('no_payment_account', 'Add and verify a payment account to withdraw funds.');
}

const search = z.object({ amount: z.coerce.number().optional() });

/** One page of the requests, filtered by amount. */
function found<Request extends { request_amount: number }>(requests: Request[], query: unknown) {
  const { amount: wanted } = validate(search, query);
  return page(
    requests.filter(({ request_amount }) => wanted === undefined || request_amount === wanted),
    query,
  );
}

const refuseDeletion = () =>
  refuse('request_in_progress', 'This request is being processed and cannot be deleted.');

export const transferRoutes: Endpoints = (api, world) => {
  api.get('/billing/refund/customer/', async (request) =>
    found(me(request).refunds, request.query),
  );

  api.get('/billing/refund/check/', async (request) => {
    checkRefund(me(request));
    return {};
  });

  api.post('/billing/refund/create/', async (request) => {
    const { request_amount } = validate(amount, request.body);
    const account = me(request);
    checkRefund(account);
    if (request_amount < LEAST_REFUND || request_amount > balanceOf(account)) {
      refuseAll('wrong_amount', 'Enter an amount between $1.00 and your balance.');
    }
    const refund = {
      id: world.state.newId(),
      state: 'new',
      request_amount,
      paid_amount: 0,
      modified: new Date().toISOString(),
    };
    account.refunds.unshift(refund);
    book(world, account, {
      id: refund.id,
      amount: -request_amount,
      description: 'Refund to your card',
      transaction_type: 'refund',
      state: 'pending',
      can_get_receipt: false,
    });
    return refund;
  });

  api.post('/billing/refund/:id/delete/', async (request) => {
    const account = me(request);
    const refund = byId(account.refunds, request.params, 'This refund request');
    if (!['new', 'pending'].includes(refund.state)) refuseDeletion();
    closeRequest(world, account, refund.id, 'Canceled by you');
    return {};
  });

  api.get('/billing/withdraw/executor/', async (request) =>
    found(me(request).withdrawals, request.query),
  );

  api.get('/billing/withdraw/check/', async (request) => {
    checkWithdrawal(me(request));
    return {};
  });

  api.post('/billing/withdraw/create/', async (request) => {
    const { request_amount } = validate(amount, request.body);
    const account = me(request);
    const { system_name, system_title, payment_info } = checkWithdrawal(account);
    const { min_amount, max_amount } = termsOf(system_name);
    const fees = withdrawFee(request_amount, system_name);
    if (request_amount < min_amount * 100) {
      refuseAll('wrong_amount', `The least amount of a withdrawal is $${min_amount}.`);
    }
    if (max_amount && request_amount > max_amount * 100) {
      refuseAll('wrong_amount', `The largest amount of a withdrawal is $${max_amount}.`);
    }
    if (request_amount + fees > balanceOf(account)) {
      refuseAll('not_enough_funds', 'Your balance does not cover this amount and its fee.');
    }
    const withdrawal: WithdrawRequest = {
      id: world.state.newId(),
      state: 'New',
      created: new Date().toISOString(),
      request_amount,
      fees,
      amount: -request_amount,
      user_payment_method: { title: system_title, info: payment_info },
    };
    account.withdrawals.unshift(withdrawal);
    book(world, account, {
      id: withdrawal.id,
      amount: -request_amount - fees,
      description: `Withdrawal to ${system_title}`,
      transaction_type: 'withdraw',
      state: 'pending',
    });
    return withdrawal;
  });

  api.post('/billing/withdraw/:id/delete/', async (request) => {
    const account = me(request);
    const withdrawal = byId(account.withdrawals, request.params, 'This withdrawal request');
    if (withdrawal.state !== 'New') refuseDeletion();
    closeRequest(world, account, withdrawal.id, 'Canceled by you');
    return {};
  });
};
