import { Billing } from '@/core/billing';
import { makeChange } from '@/core/saving/makeChange';
import { sendOnceBlocking } from '@/core/saving/sendOnceBlocking';

/** Refunds of customers and withdrawals of writers. Only one at a time can be open. */
export type RequestKind = 'refund/customer' | 'withdraw/executor';

const OPEN = /^(new|pending|processing)$/i;
const CLOSED = /^closed$/i;

export const requestMoney = (
  kind: RequestKind,
  cents: number,
  send: (cents: number) => Promise<unknown>,
) =>
  sendOnceBlocking({
    send: () => send(cents),
    read: () => Billing.latest(kind),
    find: (requests) =>
      requests.find(({ state, request_amount }) => OPEN.test(state) && request_amount === cents),
  });

export const closeRequest = (
  kind: RequestKind,
  id: number,
  send: (id: number) => Promise<unknown>,
) =>
  makeChange({
    send: () => send(id),
    read: () => Billing.latest(kind),
    isDone: (requests) => requests.some((row) => row.id === id && CLOSED.test(row.state)),
  });
